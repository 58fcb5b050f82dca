import { readCount, readNumber } from '../../http/fields';
import { ApiError, data } from '../../http/reply';
import { get, v1 } from '../../http/router';
import { pictureAddress } from '../../records/pictures';
import { creditRules, dayAfter, shortDay } from '../../world';
import { type Transaction } from '../../world/wallet';
import { type Feature } from '../feature';

export const wallet: Feature = ({ sessions, bookings, wallet: credits, now }) => [
  get(v1('user/wallet/transactions/ALL'), (request) => {
    const guest = sessions.require(request);
    // The credits for future stays come first, even if other transactions are newer.
    const all = [...bookings.promisedTo(guest), ...credits.of(guest)].sort(
      (one, other) => Number(isToCome(other)) - Number(isToCome(one)),
    );
    const size = readCount(request, 'limit', { most: 50 });
    const page = readNumber(request, 'page') ?? NaN;
    if (!Number.isInteger(page) || page < 0) {
      throw new ApiError(400, '"page" must be a whole number from 0.');
    }
    return data({
      totalPoints: guest.points,
      totalPages: Math.ceil(all.length / size),
      transactions: all.slice(page * size, (page + 1) * size).map((transaction) => ({
        ...transaction,
        ...expiry(transaction, now()),
      })),
      banners: {
        position: 3,
        list: [
          {
            image: pictureAddress(request, 'poster/wallet-refer.svg'),
            url: `${request.address}/refer-and-earn`,
          },
          {
            image: pictureAddress(request, 'poster/wallet-members.svg'),
            url: `${request.address}/user/orvane`,
          },
        ],
      },
    });
  }),
];

const isToCome = ({ status }: Transaction) => status === 'UPCOMING';

function expiry({ status, date }: Transaction, now: Date) {
  const lastDay = dayAfter(new Date(date), creditRules.lifetime);
  return status === 'CREDIT' && lastDay > now ? { expiryMsg: `Until ${shortDay(lastDay)}` } : {};
}
