import { landmarks } from './landmarks';
import { skies } from './mood';
import { hash, seededRandom } from './random';
import { picture } from './svg';
import { drawView, type View } from './view';

const town = (landmark: View['landmark']): View => ({ landmark, behind: 'town', before: 'lake' });
const coast: View = { landmark: 'lighthouse', behind: 'hills', before: 'sea' };

const known: Record<string, View> = {
  madhuvanta: town('minarets'),
  kesarpur: town('temple'),
  suryanagar: town('towers'),
  mahanagari: town('harbourGate'),
  nilambari: coast,
  meghshikhar: { landmark: 'lodge', behind: 'peaks', before: 'meadow' },
  padmavihar: town('bridge'),
  rangmahal: town('palace'),
  shantivan: { landmark: 'bridge', behind: 'hills', before: 'lake' },
  tarangpur: coast,
};

const hours = [skies.clear, skies.rose, skies.amber, skies.jade, skies.blue] as const;

/** The lower part has few details, because the app shows the city's name on it. */
export function drawCity(slug: string): string {
  const name = slug.toLowerCase();
  const random = seededRandom(`city ${name}`);
  const turn = hash(name);
  const mood = hours[turn % hours.length] ?? hours[0];
  const view = Object.hasOwn(known, name) ? known[name] : undefined;
  return picture(400, 400, (paints) =>
    drawView({ paints, random, mood, variant: turn >>> 8 }, view ?? town(random.pick(landmarks)), {
      width: 400,
      height: 400,
      ground: 262,
    }),
  );
}
