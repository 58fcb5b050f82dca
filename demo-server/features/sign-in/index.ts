import { bodyText, requiredText } from '../../http/fields';
import { ApiError, data, json, page } from '../../http/reply';
import { type ApiRequest } from '../../http/request';
import { get, postOnce, v1 } from '../../http/router';
import { guestRecord } from '../../records/guest';
import { createCodes } from '../../state/codes';
import { phoneKey } from '../../state/guests';
import { creditRules } from '../../world';
import { type Phone } from '../../world/people';
import { type Feature } from '../feature';

type Name = { firstName: string; lastName: string };

export const signIn: Feature = ({ guests, sessions, referrals, wallet, now, log }) => {
  const codes = createCodes(now);
  /** The names that new guests entered when they asked for their password. */
  const names = new Map<string, Name>();

  const send = (phone: Phone) => {
    const code = codes.issue(phoneKey(phone));
    log(`[demo server] One-time password for ${phone.countryCode} ${phone.mobile}: ${code}`);
  };

  const welcome = (phone: Phone) => {
    const name = names.get(phoneKey(phone)) ?? { firstName: '', lastName: '' };
    const guest = guests.register(phone, name, now());
    wallet.add(guest, { status: 'CREDIT', title: 'Welcome credits', amount: creditRules.signUp });
    return guest;
  };

  return [
    postOnce(v1('user/login'), (request) => {
      const phone = readPhone(request);
      names.set(phoneKey(phone), {
        firstName: bodyText(request, 'firstName'),
        lastName: bodyText(request, 'lastName'),
      });
      send(phone);
      return data({ whatsAppOtpMsg: `${request.address}/demo/whatsapp` });
    }),

    postOnce(v1('user/resendOtp'), (request) => {
      const phone = readPhone(request);
      if (!names.has(phoneKey(phone))) {
        throw new ApiError(400, 'Please enter your mobile number again.');
      }
      send(phone);
      return data(null);
    }),

    postOnce(v1('user/validateOtp'), (request) => {
      const phone = readPhone(request);
      codes.redeem(phoneKey(phone), requiredText(request, 'otp'));

      const known = guests.find(phone);
      const guest = known ?? welcome(phone);
      names.delete(phoneKey(phone));
      const code = bodyText(request, 'referralCode');
      const referral = code === '' ? { showWelcomeScreen: false } : referrals.accept(guest, code);
      return json(
        200,
        {
          data: {
            ...guestRecord(request, guest),
            isProfileComplete: guest.firstName !== '' && guest.lastName !== '',
            isNewUser: !known,
            zezeVodode: guest.points,
            ...referral,
          },
        },
        sessions.open(guest),
      );
    }),

    get('/demo/whatsapp', () =>
      page(
        'Password by WhatsApp',
        '<p>The demo server sends nothing. It prints every one-time password on its console.</p>',
      ),
    ),
  ];
};

function readPhone(request: ApiRequest): Phone {
  const phone = {
    countryCode: requiredText(request, 'countryCode'),
    isoCode: requiredText(request, 'isoCode'),
    mobile: requiredText(request, 'mobile'),
  };
  const isIndian = phoneKey(phone).startsWith('91-');
  const form = isIndian ? /^[1-9]\d{9}$/ : /^[1-9]\d{3,12}$/;
  if (!form.test(phone.mobile)) throw new ApiError(400, 'Please enter a valid mobile number.');
  return phone;
}
