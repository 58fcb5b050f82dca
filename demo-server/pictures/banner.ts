import { mix } from './colour';
import { drawLandmark, type Landmark } from './landmarks';
import { day, dusk, sunlit } from './mood';
import { hash, seededRandom } from './random';
import { hills, peaks } from './scenery/hills';
import { palm, pine, shrubs } from './scenery/plants';
import { sky } from './scenery/sky';
import { skyline } from './scenery/town';
import { type Stage } from './stage';
import { box, group, line, picture } from './svg';

const [width, ground] = [1080, 372];
const views = [coast, lake, town, highland] as const;

/** What the words over some banners speak of. */
const known: Record<string, (typeof views)[number]> = {
  monsoon: coast,
  'old-towns': lake,
  'long-weekend': coast,
  'early-bird': highland,
  snow: highland,
  'first-stay': town,
  guarantee: coast,
  refer: lake,
};

/** A wide view whose left half stays calm, since the app lays words over it. */
export function drawBanner(slug: string): string {
  const random = seededRandom(`banner ${slug}`);
  const turn = hash(slug);
  const view = (Object.hasOwn(known, slug) && known[slug]) || views[turn % views.length] || coast;
  const mood = (turn >>> 4) % 3 === 0 ? day : dusk;
  return picture(width, 480, (paints) => {
    const stage = { paints, random, mood, variant: turn >>> 8 };
    return sky(paints, random, mood, width, ground) + view(stage);
  });
}

function landmark(stage: Stage, kind: Landmark, left: number, scale: number): string {
  const place = `matrix(${scale} 0 0 ${scale} ${left} ${ground})`;
  return group(drawLandmark(kind, stage, 0), `transform="${place}"`);
}

function water({ paints, random, mood }: Stage): string {
  const blue = mix(sunlit(mood, '#3f97aa'), mood.sky[1], 0.25);
  const glints = Array.from({ length: 16 }, () => {
    const [x, y] = [random.whole(0, width), random.whole(ground + 16, 470)];
    return `M${x} ${y}h${random.whole(30, 110)}`;
  });
  return (
    box(0, ground, width, 108, paints.down([0, mix(blue, mood.sky[2], 0.55)], [1, blue])) +
    line(glints.join(''), '#ffffff', 3, 'opacity=".35" stroke-linecap="round"')
  );
}

function coast(stage: Stage): string {
  const { random, mood } = stage;
  return (
    hills(stage, ground, 46, width) +
    water(stage) +
    landmark(stage, 'lighthouse', 560, 1.1) +
    palm(random, mood, 60, 490, 330) +
    palm(random, mood, 1010, 490, 380)
  );
}

function lake(stage: Stage): string {
  return (
    hills(stage, ground, 110, width) +
    water(stage) +
    landmark(stage, 'palace', 540, 1.3) +
    shrubs(stage.random, stage.mood, 590, 1020, ground + 6, 24) +
    palm(stage.random, stage.mood, 40, 490, 300)
  );
}

function town(stage: Stage): string {
  return (
    skyline(stage, ground, width) +
    landmark(stage, 'towers', 560, 1.35) +
    shrubs(stage.random, stage.mood, 0, width, ground + 4, 24) +
    water(stage)
  );
}

function highland(stage: Stage): string {
  const { random, mood } = stage;
  const pines = [20, 80, 150, 640, 700, 900, 960, 1030].map((x) =>
    pine(random, mood, x, ground + random.whole(20, 60), random.between(130, 230)),
  );
  return (
    peaks(stage, ground, width) +
    hills(stage, ground, 70, width) +
    box(0, ground - 1, width, 109, sunlit(mood, '#7d9c62')) +
    landmark(stage, 'cabin', 500, 1.5) +
    pines.join('')
  );
}
