import { creditRules } from '../world/credits';
import { drawBanner } from './banner';

/** Width by height, as the app shows them. */
const shapes = { strip: 24 / 5, low: 104 / 37, usual: 39 / 11, tile: 9 / 4, card: 5 / 3 };

type Poster = { shape: keyof typeof shapes; title: string; line: string };

const posters: Record<string, Poster> = {
  'sign-up': { shape: 'strip', title: 'Sign up', line: `and get ${creditRules.signUp} credits` },
  whatsapp: { shape: 'low', title: 'Let us chat', line: 'Your booking on WhatsApp' },
  guarantee: {
    shape: 'usual',
    title: 'Our promise',
    line: 'A clean room, or your money back',
  },
  refer: { shape: 'usual', title: 'Refer a friend', line: 'Both of you earn credits' },
  snow: { shape: 'usual', title: 'Snow on the road', line: 'Please call before you set out' },
  'wallet-refer': { shape: 'card', title: 'Refer a friend', line: 'Both of you earn credits' },
  'wallet-members': {
    shape: 'card',
    title: 'Membership',
    line: 'See what your tier brings',
  },
  'review-refer': { shape: 'low', title: 'Refer a friend', line: 'Both of you earn credits' },
  'rate-us': { shape: 'low', title: 'Like the app?', line: 'Tell others in the store' },
  monsoon: { shape: 'tile', title: 'Monsoon', line: '12% off near the sea' },
  'old-towns': { shape: 'tile', title: 'Old towns', line: 'Forts, wells and sweets' },
  'long-weekend': { shape: 'tile', title: 'Long weekend', line: 'Three nights for less' },
  'first-stay': { shape: 'tile', title: 'First stay', line: 'A present for newcomers' },
  'early-bird': { shape: 'tile', title: 'Early bird', line: 'Book now, travel in winter' },
};

/** The drawing below the words. */
const whole = { width: 1080, height: 480 };
const horizon = 372;

/** Nothing for names that no page uses: they may hold anything. */
export function posterWords(name: string): Poster {
  const poster = Object.hasOwn(posters, name) ? posters[name] : undefined;
  return poster ?? { shape: 'usual', title: '', line: '' };
}

/** A banner in the form that its place on a page has, with its words on the calm left half. */
export function drawPoster(name: string): string {
  const { shape, title, line } = posterWords(name);
  const width = Math.min(whole.width, whole.height * shapes[shape]);
  const height = Math.round(width / shapes[shape]);
  const top = Math.min(horizon - Math.round(height * 0.72), whole.height - height);
  const size = Math.round(Math.min(height * 0.3, 78));
  const words = (text: string, at: number, scale: number, weight: number) =>
    `<text x="56" y="${top + height * at}" font-family="Rubik,Roboto,sans-serif" ` +
    `font-size="${Math.round(size * scale)}" font-weight="${weight}" fill="#ffffff">${text}</text>`;
  const veil =
    '<defs><linearGradient id="veil"><stop offset="0" stop-color="#13224a" stop-opacity="0.72"/>' +
    '<stop offset="1" stop-color="#13224a" stop-opacity="0"/></linearGradient></defs>' +
    `<rect x="0" y="${top}" width="${width * 0.8}" height="${height}" fill="url(#veil)"/>`;
  return drawBanner(name)
    .replace('width="1080" height="480"', `width="${width}" height="${height}"`)
    .replace('viewBox="0 0 1080 480"', `viewBox="0 ${top} ${width} ${height}"`)
    .replace(
      /<\/svg>$/,
      `${veil}${words(title, 0.48, 1, 700)}${words(line, 0.76, 0.56, 400)}</svg>`,
    );
}
