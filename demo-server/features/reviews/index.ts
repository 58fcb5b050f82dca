import { bodyText, requiredText } from '../../http/fields';
import { ApiError, data } from '../../http/reply';
import { get, postOnce, v1 } from '../../http/router';
import { pictureAddress } from '../../records/pictures';
import { type Booking } from '../../state/bookings';
import { dayText } from '../../world';
import { type Feature } from '../feature';
import { questions } from './questions';

/** Reviews of past stays. The link in the mail that asks for a review needs no session. */
export const reviews: Feature = ({ sessions, bookings }) => {
  const find = (hash: string): Booking => {
    const booking = bookings.withReviewHash(hash);
    if (!booking || !bookings.isOver(booking) || booking.isCancelled) {
      throw new ApiError(404, 'There is no stay to review.');
    }
    return booking;
  };

  const form = ({ isReviewed = false, reviewHash, traveller, hotel, stay }: Booking) => ({
    isReviewAlreadySaved: isReviewed,
    ratingData: {
      hash: reviewHash,
      booking: {
        traveller: { firstName: traveller.firstName },
        property: { city: hotel.city.name, name: hotel.name },
        checkIn: dayText(stay.checkIn),
        checkOut: dayText(stay.checkOut),
      },
      rating: questions,
    },
  });

  return [
    get(v1('reviews/rating/details/:hash'), ({ params }) => data(form(find(params['hash'] ?? '')))),

    get('/demo/rating/:orderNo', (request) => {
      const guest = sessions.require(request);
      const { reviewHash } = bookings.findOwn(guest, request.params['orderNo'] ?? '');
      return data(form(find(reviewHash)));
    }),

    postOnce(v1('reviews/save'), (request) => {
      const booking = find(requiredText(request, 'hash'));
      if (booking.isReviewed) throw new ApiError(400, 'You have reviewed this stay already.');
      const stars = request.body['rating'] ?? null;
      if (stars !== null && !Object.hasOwn(questions, String(stars))) {
        throw new ApiError(400, '"rating" must be from 1 to 5.');
      }
      bodyText(request, 'review');
      booking.isReviewed = true;
      return data({
        title: 'Thank you!',
        subTitle: `The team of ${booking.hotel.name} reads every line.`,
        imageUrl: pictureAddress(request, 'poster/review-refer.svg'),
      });
    }),
  ];
};
