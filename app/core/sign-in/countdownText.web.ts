import { LOGIN_SHEET } from '#/lib/texts/literals/loginSheet';

/** Browsers read no messages. */
export const countdownText = LOGIN_SHEET.RESEND_OTP_IN;
