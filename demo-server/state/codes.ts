import { randomInt } from 'node:crypto';
import { ApiError } from '../http/reply';

const lifetime = 10 * 60 * 1000;
const triesAllowed = 5;

type Code = { digits: string; expiresAt: number; triesLeft: number };

const drawDigits = () => String(randomInt(1_000_000)).padStart(6, '0');

/** One-time passwords that have been sent but not used, by phone number. */
export function createCodes(now: () => Date, draw = drawDigits) {
  const codes = new Map<string, Code>();

  return {
    issue(phone: string): string {
      const digits = draw();
      codes.set(phone, {
        digits,
        expiresAt: now().getTime() + lifetime,
        triesLeft: triesAllowed,
      });
      return digits;
    },

    /**
     * Accepts each password only once. If the password is refused, throws an error with the reason.
     */
    redeem(phone: string, digits: string) {
      const code = codes.get(phone);
      if (!code || code.expiresAt <= now().getTime()) {
        throw new ApiError(400, 'This OTP has expired. Please ask for a new one.');
      }
      if (code.triesLeft === 0) {
        throw new ApiError(400, 'Too many wrong OTPs. Please ask for a new one.');
      }
      if (code.digits !== digits) {
        code.triesLeft -= 1;
        throw new ApiError(400, 'This OTP is not correct. Please check it and try again.');
      }
      codes.delete(phone);
    },
  };
}
