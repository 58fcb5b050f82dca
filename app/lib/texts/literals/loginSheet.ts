export const LOGIN_SHEET = {
  MOBILE_NUMBER: 'Mobile number',
  REFERRAL_CODE_LABEL: 'Referral code (optional)',
  FULL_NAME: 'Full name',
  OPTIONAL: '(optional)',
  CONTINUE: 'Continue',
  HAVE_A_REFERRAL_CODE: 'Have a referral code?',
  VERIFY_OTP_SENT_TEXT: 'Verify OTP sent to +91-',
  EDIT_PHONE_NUMBER: 'Edit phone number',
  ENTER_OTP: 'Enter OTP',
  VERIFY_OTP: 'Verify OTP',
  DETECTING_OTP_TEXT: (seconds: string | number) => `Detecting OTP in ${seconds}s`,
  OTP_WRONG_LOG: 'OTP is wrong',
  ALMOST_THERE: 'Almost there...',
  RESEND_OTP: 'Resend OTP',
  OTP_VERIFICATION_TITLE: (countryCode: string, number: string) =>
    `Verify OTP sent to ${countryCode}-${number}`,
  GET_OTP_ON_WHATSAPP: 'Get OTP on WhatsApp',
};
