/*
 * Summarises all reviews of a hotel, but lists only one page of them.
 */
import { dayAfter, dayText, type Hotel } from '../world';
import { praiseOf, reviewsOf, sharesByStars } from '../world/reviews';

/**
 * Pages count from 1: page 2 with size 6 takes the reviews at indexes 6 to 11. A page past the end
 * has an empty list, while `count` stays the total.
 */
export function reviewPage(hotel: Hotel, today: Date, { page = 1, size = 6 } = {}) {
  const reviews = reviewsOf(hotel);
  const { keywords, sentences } = praiseOf(hotel);
  return {
    count: reviews.length,
    filters: reviews.length > 0 ? sharesByStars(reviews) : {},
    filtersText: sentences,
    reviewKeywords: keywords,
    reviewsDetail: reviews
      .slice((page - 1) * size, page * size)
      .map(({ id, guest, stars, daysAgo, text }) => ({
        uuid: id,
        userName: guest,
        rating: stars,
        reviewed_on: dayText(dayAfter(today, -daysAgo)),
        body: text,
      })),
  };
}
