import { creditRules } from '../world/credits';
import { type skies } from './mood';
import { type View } from './view';

export type Banner = View & {
  title: string;
  line: string;
  shape: 'strip' | 'usual' | 'low' | 'tile' | 'small';
  sky: keyof typeof skies;
};

type Row = [
  shape: Banner['shape'],
  title: string,
  line: string,
  sky: Banner['sky'],
  landmark: Banner['landmark'],
  behind: Banner['behind'],
  before: Banner['before'],
];

const unknown: Row = ['usual', '', '', 'clear', 'palace', 'hills', 'lake'];

const friends = 'Both of you earn credits';

// prettier-ignore
const rows: Record<string, Row> = {
  'sign-up': ['strip', 'Sign up', `and get ${creditRules.signUp} credits`, 'clear', 'minarets', 'town', 'lake'],
  whatsapp: ['low', 'Let us chat', 'Your booking on WhatsApp', 'jade', 'temple', 'hills', 'meadow'],
  guarantee: ['usual', 'Our promise', 'A clean room, or your money back', 'amber', 'harbourGate', 'town', 'lake'],
  refer: ['usual', 'Refer a friend', friends, 'blue', 'palace', 'hills', 'lake'],
  snow: ['usual', 'Snow on the road', 'Please call before you set out', 'snow', 'lodge', 'peaks', 'snow'],
  'wallet-refer': ['small', 'Refer a friend', friends, 'jade', 'minarets', 'hills', 'lake'],
  'wallet-members': ['small', 'Membership', 'See what your tier brings', 'amber', 'gateway', 'hills', 'meadow'],
  'review-refer': ['low', 'Refer a friend', friends, 'rose', 'minarets', 'hills', 'lake'],
  'rate-us': ['low', 'Like the app?', 'Tell others in the store', 'clear', 'lighthouse', 'hills', 'sea'],
  monsoon: ['tile', 'Monsoon', '12% off near the sea', 'rain', 'lighthouse', 'hills', 'sea'],
  'old-towns': ['tile', 'Old towns', 'Forts, wells and sweets', 'amber', 'palace', 'hills', 'lake'],
  'long-weekend': ['tile', 'Long weekend', 'Three nights for less', 'clear', 'boat', 'hills', 'sea'],
  'first-stay': ['tile', 'First stay', 'A present for newcomers', 'blue', 'towers', 'town', 'lake'],
  'early-bird': ['tile', 'Early bird', 'Book now, travel in winter', 'rose', 'lodge', 'peaks', 'meadow'],
  madhuvanta: ['tile', 'Madhuvanta', 'Ten houses round the fort', 'clear', 'minarets', 'hills', 'lake'],
};

/**
 * Finds a banner by its name. An unknown name comes from outside and may contain anything, so it
 * does not appear as text in the picture.
 */
export function findBanner(name: string): Banner {
  const row = Object.hasOwn(rows, name) ? rows[name] : undefined;
  const [shape, title, line, sky, landmark, behind, before] = row ?? unknown;
  return { shape, title, line, sky, landmark, behind, before };
}
