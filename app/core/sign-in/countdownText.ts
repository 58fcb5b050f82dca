import { LOGIN_SHEET } from '#/lib/texts/literals/loginSheet';

/** Shown while the phone may still read the password from the text message. */
export const countdownText = LOGIN_SHEET.DETECTING_OTP_TEXT;
