import { cities } from './cities';
import { control } from './control';
import { type Feature } from './feature';
import { home } from './home';
import { launch } from './launch';
import { pages } from './pages';
import { pictures } from './pictures';
import { places } from './places';
import { profile } from './profile';
import { search } from './search';
import { signIn } from './sign-in';
import { suggestions } from './suggestions';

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
  pages,
  pictures,
];
