import { LOGIN_SHEET } from '#/lib/texts/literals/loginSheet';

/**
 * Browsers cannot read text messages, so this text only says when the guest can request a new
 * password.
 */
export const countdownText = LOGIN_SHEET.RESEND_OTP_IN;
