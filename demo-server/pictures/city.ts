import { mix } from './colour';
import { drawLandmark, type Landmark, landmarks } from './landmarks';
import { day, dusk, type Mood, sunlit } from './mood';
import { hash, seededRandom } from './random';
import { shrubs } from './scenery/plants';
import { sky } from './scenery/sky';
import { skyline } from './scenery/town';
import { box, line, picture } from './svg';

const known: Record<string, Landmark> = {
  madhuvanta: 'minarets',
  kesarpur: 'temple',
  suryanagar: 'towers',
  mahanagari: 'harbourGate',
  nilambari: 'lighthouse',
  meghshikhar: 'mountains',
  padmavihar: 'bridge',
  rangmahal: 'palace',
  shantivan: 'bridge',
  tarangpur: 'lighthouse',
};

const skies: readonly [Mood, ...Mood[]] = [
  { ...day, sky: ['#4d9bc4', '#9fd0dc', '#f6ecd2'], haze: '#b5d3d6' },
  { ...dusk, sky: ['#51558f', '#cf8290', '#fcc98c'] },
  { ...day, sky: ['#e58a5f', '#f3b98a', '#fcebcf'], haze: '#ecc3a0', sunlight: '#fff0df' },
  { ...day, sky: ['#4f8f93', '#a9cdbb', '#f7edd0'], haze: '#b4cfbf' },
  { ...dusk, sky: ['#2f4a7a', '#7d8fb6', '#f5c6a2'], haze: '#8f9bb8' },
];

const ground = 316;

export function drawCity(slug: string): string {
  const name = slug.toLowerCase();
  const random = seededRandom(`city ${name}`);
  const turn = hash(name);
  const landmark = Object.hasOwn(known, name) ? known[name] : undefined;
  const mood = skies[turn % skies.length] ?? skies[0];
  return picture(400, 400, (paints) => {
    const stage = { paints, random, mood, variant: turn >>> 8 };
    const water = mix(sunlit(mood, '#4f9fae'), mood.sky[1], 0.3);
    return (
      sky(paints, random, mood, 400, ground) +
      skyline(stage, ground, 400) +
      drawLandmark(landmark ?? random.pick(landmarks), stage, ground) +
      box(0, ground, 400, 84, paints.down([0, mix(water, mood.sky[2], 0.4)], [1, water])) +
      shrubs(random, mood, 0, 400, ground + 4, 20) +
      line(
        'M90 342h90M230 350h80M140 366h130M60 380h60',
        '#ffffff',
        3,
        'opacity=".4" stroke-linecap="round"',
      )
    );
  });
}
