import { readNumber } from '../../http/fields';
import { ApiError } from '../../http/reply';
import { type ApiRequest } from '../../http/request';
import {
  findCity,
  type Hotel,
  hotels,
  hotelsOf,
  kilometresBetween,
  type Position,
  sameName,
} from '../../world';

/** The area in which a search looks for hotels. */
export type Area = {
  hotels: Hotel[];
  /** Set if the search is around a point. Distances are measured from there. */
  from?: { position: Position; text: string };
};

/** How far a hotel may be from the point of the search, in kilometres. */
const reach = { landmark: 15, device: 25, nearby: 75 };

export function findArea(request: ApiRequest): Area {
  const { query } = request;
  const position = queryPosition(request);
  const cityName = query.get('city') ?? '';
  const place = query.get('locality') ?? '';
  if (!position && cityName === '') {
    throw new ApiError(400, 'Please choose where you want to stay.');
  }

  if (position && query.get('nearbySearch') === 'true') {
    return around(position, reach.nearby, 'away');
  }
  if (position && query.get('locationSearch') === 'true') {
    return around(position, reach.device, 'from you');
  }

  const city = findCity(cityName);
  if (city && (place === '' || sameName(place, city.name))) return { hotels: hotelsOf(city) };

  const locality = city?.localities.find(({ name }) => sameName(name, place));
  if (city && locality) {
    return { hotels: hotelsOf(city).filter((hotel) => hotel.locality === locality) };
  }

  // All other places are landmarks, or come from the maps service.
  if (!position) return { hotels: [] };
  return around(position, reach.landmark, place === '' ? 'away' : `from ${place}`);
}

function queryPosition(request: ApiRequest): Position | undefined {
  const latitude = readNumber(request, 'latitude');
  const longitude = readNumber(request, 'longitude');
  return latitude === undefined || longitude === undefined ? undefined : { latitude, longitude };
}

function around(position: Position, kilometres: number, text: string): Area {
  return {
    hotels: hotels.filter((hotel) => kilometresBetween(hotel.position, position) <= kilometres),
    from: { position, text },
  };
}
