/*
 * Answers the city search with the popular cities in their stored order and all cities sorted by
 * name, both in the same short form.
 */
import { data } from '../../http/reply';
import { get, v1 } from '../../http/router';
import { cities as allCities, type City, graceBookingHour } from '../../world';
import { type Feature } from '../feature';

/**
 * The full list is copied before sorting, because sort would reorder the shared array.
 */
export const cities: Feature = () => [
  get(v1('search/cities'), () =>
    data({
      popularCities: allCities.filter(({ isPopular }) => isPopular).map(cityRecord),
      allCities: [...allCities]
        .sort((one, other) => one.name.localeCompare(other.name))
        .map(cityRecord),
      graceBookingHours: graceBookingHour,
    }),
  ),
];

const cityRecord = ({ name, position, hotelCount }: City) => ({
  name,
  lat: position.latitude,
  lon: position.longitude,
  hotels: hotelCount,
});
