import { ApiError, data, json } from '../../http/reply';
import { type ApiRequest } from '../../http/request';
import { deleteOnce, get, getOnce, post, v1 } from '../../http/router';
import { entryPoints, guestRecord } from '../../records/guest';
import { pictureAddress } from '../../records/pictures';
import { benefitsOf } from '../../world/membership';
import { type Feature } from '../feature';
import { readChanges, readName } from './changes';

export const profile: Feature = ({ guests, sessions }) => {
  const optWhatsApp = (request: ApiRequest, optIn: boolean) => {
    sessions.require(request).whatsAppOptIn = optIn;
    return data(null, optIn ? 'You will hear from us on WhatsApp' : 'No more WhatsApp messages');
  };

  return [
    get(v1('user/detail'), (request) => data(guestRecord(request, sessions.require(request)))),

    get(v1('user/profile/landing'), (request) => {
      const guest = sessions.find(request);
      return data(
        guest
          ? guestRecord(request, guest)
          : {
              entryPoints: entryPoints.signedOut,
              membershipBenefits: benefitsOf(),
              rateUsBanner: pictureAddress(request, 'poster/rate-us.svg'),
            },
      );
    }),

    getOnce(v1('user/logout'), (request) => {
      sessions.require(request);
      return json(200, { data: null }, sessions.close(request));
    }),

    post(v1('user/profile/update'), (request) => {
      Object.assign(sessions.require(request), readName(request));
      return data(null);
    }),

    post(v1('user/detail/update'), (request) => {
      Object.assign(sessions.require(request), readChanges(request));
      return data(null);
    }),

    get(v1('whatsapp/user/optin'), (request) => optWhatsApp(request, true)),
    get(v1('whatsapp/user/optout'), (request) => optWhatsApp(request, false)),

    post(v1('user/contact/sync'), (request) => {
      sessions.require(request);
      const { contacts } = request.body;
      if (!Array.isArray(contacts)) throw new ApiError(400, '"contacts" must be a list.');
      return data(
        null,
        `${contacts.length} ${contacts.length === 1 ? 'contact' : 'contacts'} synced`,
      );
    }),

    deleteOnce(v1('user/account/delete'), (request) => {
      const guest = sessions.require(request);
      guests.remove(guest);
      sessions.closeAllOf(guest);
      return json(
        200,
        { data: null, message: 'Your account has been deleted' },
        sessions.close(request),
      );
    }),
  ];
};
