import { LOGIN_SHEET } from '#/lib/texts/literals/loginSheet';

/** Browsers cannot read text messages. */
export const countdownText = LOGIN_SHEET.RESEND_OTP_IN;
