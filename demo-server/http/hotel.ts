import { findHotel, type Hotel } from '../world';
import { readNumber } from './fields';
import { ApiError } from './reply';
import { type ApiRequest } from './request';

/** The hotel whose number a request gives. */
export function readHotel(request: ApiRequest, name = 'propertyId'): Hotel {
  const hotel = findHotel(readNumber(request, name));
  if (!hotel) throw new ApiError(404, 'We could not find this hotel.');
  return hotel;
}
