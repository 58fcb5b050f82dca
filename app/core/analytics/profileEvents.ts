import { EventName } from './eventNames';
import { argsTracker, events, logToEveryService, tapTracker, tracker } from './events';

const inProfile = { category: 'User Profile' };

export const ProfileLoginClick = tapTracker();
export const ProfileCardClicked = tapTracker({ ...inProfile, action: 'Card Clicked' });
export const BannerPress = argsTracker(EventName.USER_INTERACTION);
export const LogOutConfirmation = tapTracker();
export const StaySignedIn = tracker(EventName.STAY_SIGNED_IN);
export const WhatsAppLoginStatus = argsTracker(EventName.USER_INTERACTION, {
  label: 'Whatsapp Optin',
});
export const HelpAndSupportAnalytics = tapTracker();

const trackLogout = tapTracker({ ...inProfile, action: 'Logout CTA Clicked' });

export const LogOutProfileCta = () => trackLogout({});
export const LogoutUser = () => events(EventName.LOG_OUT_CONFIRMATION, {}, logToEveryService());

// Loyalty, wallet and scratch cards
export const Loyalty_Details = tracker(EventName.LOYALTY_DETAILS);
export const WalletBannerClicked = tapTracker();
export const EarnScratchCardClicked = tapTracker();
export const ScratchCardClicked = tapTracker();

// Saved travellers
export const TravellersDetailsAddPressed = tapTracker({ action: 'Add Traveler Clicked' });
export const TravellersDetailsEditPressed = tapTracker({ action: 'Edit Traveler Clicked' });
export const TravellersDetailsDeletePressed = tapTracker();
export const TravellersDetailsConfirmDeletePressed = tapTracker();

// Sign-in
export const LoginContinueButtonClicked = tapTracker({ action: 'Phone Number CTA Clicked' });
export const OtpVerificationCtaClicked = tapTracker({ action: 'OTP Validation CTA Clicked' });
export const OTPResendCtaClicked = tapTracker({ action: 'Resend OTP Clicked' });
export const EditPhoneNumberClicked = tapTracker({ action: 'Change Phone Number Clicked' });
export const LogLogin = tracker(EventName.EVENT_SIGN_IN);
export const LogSignup = tracker(EventName.EVENT_SIGNUP);
export const SignInFailed = tracker(EventName.EVENT_SIGN_IN_FAILED);
export const InvalidPhoneNumber = tracker(EventName.INVALID_NUMBER);
