import { data, json } from '../../http/reply';
import { get, v1 } from '../../http/router';
import { entryPoints, guestRecord, membershipBenefits } from '../../records/guest';
import { type Feature } from '../feature';

export const profile: Feature = ({ sessions }) => [
  get(v1('user/detail'), (request) => data(guestRecord(request, sessions.require(request)))),

  get(v1('user/profile/landing'), (request) => {
    const guest = sessions.find(request);
    return data(
      guest
        ? guestRecord(request, guest)
        : { entryPoints: entryPoints.signedOut, membershipBenefits },
    );
  }),

  get(v1('user/logout'), (request) => json(200, { data: null }, sessions.close(request))),
];
