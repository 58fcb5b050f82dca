import { LOGIN_SHEET } from '#/lib/texts/literals/loginSheet';

/** While the phone may still find the password in the message by itself. */
export const countdownText = LOGIN_SHEET.DETECTING_OTP_TEXT;
