/*
 * Gathers the feature functions in one list, from which the routes of the server can be built.
 * Importing a feature is not enough: without an entry in the list, its routes do not exist.
 */
import { bookings } from './bookings';
import { checkout } from './checkout';
import { cities } from './cities';
import { control } from './control';
import { deals } from './deals';
import { type Feature } from './feature';
import { home } from './home';
import { launch } from './launch';
import { membership } from './membership';
import { pages } from './pages';
import { payment } from './payment';
import { pictures } from './pictures';
import { places } from './places';
import { profile } from './profile';
import { property } from './property';
import { referral } from './referral';
import { reviews } from './reviews';
import { scratchCards } from './scratch-cards';
import { search } from './search';
import { signIn } from './sign-in';
import { stories } from './stories';
import { suggestions } from './suggestions';
import { travellers } from './travellers';
import { wallet } from './wallet';

/**
 * The entries are functions that have not been called yet. So each reset can call them again and
 * start with empty local state, such as the subscribers in `deals`.
 */
export const features: Feature[] = [
  control,
  launch,
  signIn,
  profile,
  home,
  cities,
  suggestions,
  places,
  search,
  property,
  checkout,
  payment,
  bookings,
  travellers,
  wallet,
  referral,
  scratchCards,
  membership,
  reviews,
  deals,
  stories,
  pages,
  pictures,
];
