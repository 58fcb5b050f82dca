import { guestLimits, nightsOf, type Stay } from '../world';
import { readCount, readDay } from './fields';
import { ApiError } from './reply';
import { type ApiRequest } from './request';

const longestStay = 365;

export function readStay(request: ApiRequest, { isMember }: { isMember: boolean }): Stay {
  const stay = {
    checkIn: readDay(request, 'checkIn'),
    checkOut: readDay(request, 'checkOut'),
    guests: readCount(request, 'guests', { fallback: guestLimits.usual, most: guestLimits.most }),
    isMember,
  };
  const nights = nightsOf(stay);
  if (nights < 1) throw new ApiError(400, 'Check-out must be after check-in.');
  if (nights > longestStay) throw new ApiError(400, 'A stay can last up to a year.');
  return stay;
}
