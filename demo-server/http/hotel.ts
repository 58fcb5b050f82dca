import { findHotel, type Hotel } from '../world';
import { readNumber } from './fields';
import { ApiError } from './reply';
import { type ApiRequest } from './request';

export function readHotel(request: ApiRequest): Hotel {
  const hotel = findHotel(readNumber(request, 'propertyId'));
  if (!hotel) throw new ApiError(404, 'We could not find this hotel.');
  return hotel;
}
