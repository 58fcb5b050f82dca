import { Camera } from '../camera';
import { lighter } from '../colour';
import { courses, posts, steps } from '../hotels/windows';
import { sunlit } from '../mood';
import { hills } from '../scenery/hills';
import { palm, shrubs, tree } from '../scenery/plants';
import { loungers, pool } from '../scenery/pool';
import { sky } from '../scenery/sky';
import { skyline } from '../scenery/town';
import { type Stage } from '../stage';
import { box, line, oval, path } from '../svg';
import { type Decor } from './shell';

const horizon = 300;

export function poolTerrace(stage: Stage, decor: Decor): string {
  const { paints, random, mood } = stage;
  const camera = new Camera({
    centre: random.between(380, 520),
    horizon,
    eye: 2.6,
    distance: 14,
    zoom: 620,
  });
  const roof = random.chance(0.5);
  const deck = sunlit(mood, lighter(decor.floor, 0.25));
  const edge = camera.facing(2, -14);
  const garden = [40, 240, 460, 690, 870].map((x) =>
    tree(random, mood, x, 350, random.between(150, 230)),
  );
  return (
    sky(paints, random, mood, 900, horizon) +
    (roof
      ? skyline(stage, horizon + 100)
      : hills(stage, horizon, 70) +
        box(0, horizon, 900, 80, sunlit(mood, '#7f9f5f')) +
        garden.join('')) +
    box(0, horizon + 98, 900, 210, paints.down([0, deck], [1, lighter(deck, 0.2)])) +
    (roof
      ? box(0, horizon + 2, 900, 97, '#dcecf0', 'opacity=".22"') +
        courses(edge, 0, 28, [2.6], sunlit(mood, '#f6f1e6'), 4) +
        posts(edge, steps(0, 28, 12), 0, 2.6, sunlit(mood, '#f6f1e6'), 2)
      : shrubs(random, mood, 0, 900, horizon + 102, 34)) +
    pool(stage, camera, { left: -5.5, right: 3.2, near: -9, far: -1 }) +
    parasol(stage, decor, 745, 430) +
    loungers(stage, camera, [4.9, 6.6], -3) +
    palm(random, mood, random.between(40, 90), 440, random.between(280, 340)) +
    palm(random, mood, 868, 470, random.between(300, 360))
  );
}

function parasol({ mood }: Stage, decor: Decor, x: number, base: number): string {
  return (
    line(`M${x} ${base}v-150`, sunlit(mood, decor.wood), 5) +
    oval(x, base, 26, 5, sunlit(mood, '#8d8478')) +
    path(`M${x - 105} ${base - 112}q105-92 210 0z`, sunlit(mood, decor.cloth)) +
    path(`M${x - 36} ${base - 112}q36-92 72 0z`, sunlit(mood, lighter(decor.cloth, 0.5)))
  );
}
