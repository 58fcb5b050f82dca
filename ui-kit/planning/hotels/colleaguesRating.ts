import { Strings } from '../../strings/corporate';
import { type HotelOption } from '../types';

/** Returns how the traveller's colleagues have rated a hotel, or null if none of them has. */
export const colleaguesRating = ({ colleaguesCount, colleaguesRatingAvg }: HotelOption) =>
  colleaguesCount && colleaguesRatingAvg != null
    ? Strings.colleagueAvgRating(colleaguesCount, colleaguesRatingAvg)
    : null;
