import { NetworkLayer } from '@tarvilo/base';
import { count, fit, type Fitted, flag, needed, text } from '#/lib/api/fit';
import { Urls } from '#/lib/api/urls';
import { profile } from '#/state/profile/types';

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

/** `whatsAppOtpMsg` is a link that sends the password by WhatsApp. */
const sentPassword = { whatsAppOtpMsg: text };

/** The guest's profile, and what signing in has changed. */
const session = {
  ...profile,
  isProfileComplete: flag,
  showWelcomeScreen: flag,
  referralError: text,
  isNewUser: flag,
  /** Credits on the account. */
  zezeVodode: count,
};
export type LoginResponse = Fitted<typeof session>;

export const LoginAPI = {
  userLogin: async (data: LoginRequest) =>
    fit({ data: needed(sentPassword) }, await NetworkLayer.post({ service: Urls.userLogin, data })),

  resendOTP: (data: ResendRequest) => NetworkLayer.post({ service: Urls.resendOtp, data }),

  validateOTP: async (data: ValidationRequest) =>
    fit({ data: needed(session) }, await NetworkLayer.post({ service: Urls.validateOtp, data })),
};
