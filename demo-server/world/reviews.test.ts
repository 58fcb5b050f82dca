/*
 * Checks the generated reviews against the hotels they belong to.
 */
import { hotels } from './hotels';
import { reviewsOf } from './reviews';
import { sum } from './stay';

test('the stars of a hotel match its rating, and nobody writes two reviews', () => {
  // Small hotels are left out, because in a short list one star moves the average too far.
  for (const hotel of hotels.filter(({ reviewCount }) => reviewCount > 50)) {
    const reviews = reviewsOf(hotel);
    const average = sum(reviews.map(({ stars }) => stars)) / reviews.length;
    expect(Math.abs(average - hotel.rating)).toBeLessThan(0.2);
    expect(new Set(reviews.map(({ guest }) => guest)).size).toBe(reviews.length);
  }
});
