/*
 * Checks which parts of the home state a new answer replaces, which it keeps, and what signing in
 * or out does to the bookings.
 */
import { toggleLoggedIn } from '../profile/slice';
import { dataFetchingSucceeded, homeReducer } from './slice';

test('limits and cities of the home page', () => {
  const city = { name: 'Madhuvanta', img: '', icon: '' };
  const first = homeReducer(
    undefined,
    dataFetchingSucceeded({
      quickSearch: { cities: [city] },
      defaultMinGuests: 2,
      defaultMaxGuests: 12,
    }),
  );
  expect(first.popularCities.map(({ name }) => name)).toEqual(['Near You', 'Madhuvanta']);

  // This answer has a null minimum and no maximum. `Number` turns them into 0 and NaN, both falsy,
  // so the earlier 2 and 12 stay. The cities have no such fallback, and only "Near You" remains.
  const second = homeReducer(first, dataFetchingSucceeded({ defaultMinGuests: null }));
  expect(second.popularCities.map(({ name }) => name)).toEqual(['Near You']);
  expect(second).toMatchObject({ defaultMinGuests: 2, maxGuestsAllowed: 12 });
});

test('signing out removes the bookings from the home page', () => {
  const data = { bookings: { title: 'Your Trips', data: [] }, helplinenumber: '1800' };
  const home = homeReducer(undefined, dataFetchingSucceeded(data));
  // Signing in only marks the data as outdated and leaves the bookings in place.
  expect(homeReducer(home, toggleLoggedIn(true)).homeData).toEqual(data);
  expect(homeReducer(home, toggleLoggedIn(false)).homeData).toEqual({ helplinenumber: '1800' });
});
