import { NetworkLayer } from '@tarvilo/base';
import { Urls } from '#/lib/api/urls';
import { type UserData } from '#/state/profile/types';

interface Phone {
  /** With its "+". */
  countryCode: string;
  isoCode: string;
  mobile: string;
}

interface LoginRequest extends Phone {
  firstName: string;
  lastName: string;
  referralCode: string;
}

interface ResendRequest extends Phone {
  referralCode?: string;
}

interface ValidationRequest extends ResendRequest {
  otp: string;
  whatsAppOptIn: boolean;
  cleverTapId: string;
  isPushProfile: boolean;
}

export interface LoginReply {
  /** `whatsAppOtpMsg` is a link that sends the password by WhatsApp. */
  data: { whatsAppOtpMsg: string };
}

/** The guest's profile, and what signing in has changed. */
export interface LoginResponse extends UserData {
  isProfileComplete: boolean;
  showWelcomeScreen: boolean;
  referralError?: string;
  isNewUser: boolean;
  /** Credits on the account. */
  zezeVodode: number;
}

export const LoginAPI = {
  userLogin: (data: LoginRequest) =>
    NetworkLayer.post<LoginReply>({ service: Urls.userLogin, data }),

  resendOTP: (data: ResendRequest) => NetworkLayer.post({ service: Urls.resendOtp, data }),

  validateOTP: (data: ValidationRequest) =>
    NetworkLayer.post<{ data: LoginResponse }>({ service: Urls.validateOtp, data }),
};
