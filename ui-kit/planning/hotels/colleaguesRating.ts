import { Strings } from '../../strings/corporate';
import { type HotelOption } from '../types';

/**
 * Returns a text with the average rating by the traveller's colleagues, or null if no colleague has
 * rated the hotel.
 */
export const colleaguesRating = ({ colleaguesCount, colleaguesRatingAvg }: HotelOption) =>
  colleaguesCount && colleaguesRatingAvg != null
    ? Strings.colleagueAvgRating(colleaguesCount, colleaguesRatingAvg)
    : null;
