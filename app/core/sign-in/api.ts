import { NetworkLayer } from '@tarvilo/base';
import { callOnce } from '#/lib/api/callOnce';
import { count, fit, type Fitted, flag, needed, text } from '#/lib/api/fit';
import { idempotencyOptions } from '#/lib/api/idempotencyOptions';
import { Urls } from '#/lib/api/urls';
import { profile } from '#/state/profile/types';

interface Phone {
  /** Including the "+". */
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

/** `whatsAppOtpMsg` is a link that sends the password by WhatsApp, too. It may be missing. */
const sentPassword = { whatsAppOtpMsg: text };

/** The guest's profile, and further values that only the answer to a sign-in contains. */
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

/**
 * The server must get each of these requests only once. A new password makes the last one invalid,
 * and the server accepts each password only once.
 */
const postOnce = (service: string, data: object, options = idempotencyOptions()) =>
  NetworkLayer.post({ service, data, options });

export const LoginAPI = {
  userLogin: async (data: LoginRequest) =>
    fit({ data: sentPassword }, await postOnce(Urls.userLogin, data)),

  resendOTP: (data: ResendRequest) => postOnce(Urls.resendOtp, data),

  validateOTP: (data: ValidationRequest) =>
    callOnce([Urls.validateOtp, data.countryCode, data.mobile, data.otp], async (options) =>
      fit({ data: needed(session) }, await postOnce(Urls.validateOtp, data, options)),
    ),
};
