import { Strings } from '../../strings/corporate';
import { type HotelOption } from '../types';

/** What the traveller's colleagues think of a hotel, if any of them have rated it. */
export const colleaguesRating = ({ colleaguesCount, colleaguesRatingAvg }: HotelOption) =>
  colleaguesCount && colleaguesRatingAvg != null
    ? Strings.colleagueAvgRating(colleaguesCount, colleaguesRatingAvg)
    : null;
