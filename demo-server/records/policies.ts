/*
 * Words a hotel's rules for its page, partly from the policies that the hotel lists and partly
 * from fixed texts and times. The cancellation entry depends on a rate plan instead of the listed
 * policies. Its points sit in an object, whereas the other entries carry a list.
 */
import { type Hotel, stayTimes } from '../world';

/**
 * The first rate plan of the first room type stands for the whole hotel, so a hotel needs at least
 * one of each. Changing their order can change the cancellation text.
 */
const isRefundable = ({ roomTypes }: Hotel) => roomTypes[0].ratePlans[0].isRefundable;

/**
 * Returns a list, which `policyRecord` spreads into its own points.
 */
export const cancellationTerms = (isFree: boolean) =>
  isFree
    ? ['Free until you check in', 'Later the first night is charged']
    : ['These rooms are not refunded'];

export const noShowTerms = 'No refund for a no-show';

/** The hotel's rules, in the order of its page. */
export function policyRecord(hotel: Hotel) {
  // A policy that is not listed has different effects below: couples and local guests get an entry
  // with the opposite wording, but the entry for guests from abroad is missing altogether.
  const allows = (policy: Hotel['policies'][number]) => hotel.policies.includes(policy);
  // Both variants of the entry for couples start with this point.
  const identity = { tag: 'Identity', description: 'Every adult shows a valid photo card' };
  return {
    check_in: {
      detailedTitle: 'Check-in',
      description: stayTimes.checkIn,
      detailedDescription: [],
    },
    check_out: {
      detailedTitle: 'Check-out',
      description: stayTimes.checkOut,
      detailedDescription: [],
    },
    cancellation: {
      detailedTitle: 'Cancellation',
      detailedDescription: {
        descriptionPoints: [
          ...cancellationTerms(isRefundable(hotel)),
          ...(isRefundable(hotel) ? ['Saver rooms are not refunded'] : []),
        ],
        noShowpolicy: noShowTerms,
      },
    },
    couple_friendly: allows('couple_friendly')
      ? {
          detailedTitle: 'Couple friendly',
          description: 'Couples are welcome',
          detailedDescription: [identity],
        }
      : {
          detailedTitle: 'Families and single guests',
          description: 'Couples show a proof of marriage',
          detailedDescription: [
            identity,
            { tag: '', description: 'Couples are asked for a proof' },
          ],
        },
    local_id: {
      detailedTitle: allows('local_id') ? 'Local cards are accepted' : 'No local cards',
      description: '',
      detailedDescription: [
        {
          tag: 'Guests from this city',
          description: allows('local_id') ? 'are welcome' : 'cannot be received',
        },
      ],
    },
    ...(allows('foreign_guest') && {
      foreign_guest: {
        detailedTitle: 'Guests from abroad',
        description: 'Passports are accepted',
        detailedDescription: [{ tag: 'Passport', description: 'With a visa that is valid' }],
      },
    }),
    early_check_in: {
      detailedTitle: 'Early check-in',
      description: 'From 6 AM when a room is free',
      detailedDescription: [{ tag: 'Before 6 AM', description: 'The night before is charged' }],
    },
  };
}
