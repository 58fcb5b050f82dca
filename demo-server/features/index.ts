import { bookings } from './bookings';
import { checkout } from './checkout';
import { cities } from './cities';
import { control } from './control';
import { type Feature } from './feature';
import { home } from './home';
import { launch } from './launch';
import { pages } from './pages';
import { payment } from './payment';
import { pictures } from './pictures';
import { places } from './places';
import { profile } from './profile';
import { property } from './property';
import { search } from './search';
import { signIn } from './sign-in';
import { suggestions } from './suggestions';
import { travellers } from './travellers';
import { wallet } from './wallet';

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
  pages,
  pictures,
];
