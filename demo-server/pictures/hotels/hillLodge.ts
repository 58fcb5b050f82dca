import { Camera, panel } from '../camera';
import { darker, lighter, mix } from '../colour';
import { shaded, sunlit } from '../mood';
import { hills, peaks } from '../scenery/hills';
import { pine, shrubs } from '../scenery/plants';
import { type Stage, vary } from '../stage';
import { box, oval, path, shape } from '../svg';
import { courses, posts, steps, windows } from './windows';

const horizon = 430;

export function hillLodge(stage: Stage): string {
  const { paints, random, mood } = stage;
  const camera = new Camera({
    centre: random.between(430, 480),
    horizon,
    eye: 3,
    distance: 48,
    zoom: 900,
    turn: random.between(0.35, 0.55),
  });
  const meadow = paints.down([0, shaded(mood, '#7f9f6a')], [1, sunlit(mood, '#7c9b5c')]);
  const pines = (places: readonly number[], base: number, low: number, high: number) =>
    places
      .map((x) => pine(random, mood, x + random.between(-18, 18), base, random.between(low, high)))
      .join('');
  return (
    peaks(stage, horizon) +
    hills(stage, horizon + 4, 60) +
    box(0, horizon, 900, 170, meadow) +
    pines([20, 75, 130, 200, 700, 770, 830, 885], 455, 120, 220) +
    path('M380 600Q470 540 440 490h60Q560 540 640 600z', sunlit(mood, '#d8c7ab')) +
    lodge(stage, camera) +
    shrubs(random, mood, 10, 250, 520, 24) +
    shrubs(random, mood, 690, 890, 515, 24) +
    pines([45, 850], 570, 260, 340)
  );
}

function lodge(stage: Stage, camera: Camera): string {
  const { paints, random, mood } = stage;
  const timber = vary(stage, ['#a8734a', '#8b5b41', '#c49a6c', '#f0e6d6']);
  const tiles = vary(stage, ['#7d4038', '#4f6157', '#56616f', '#9a4f3a']);
  const floors = random.whole(2, 3);
  const [width, depth, height] = [random.between(15, 18), 12, floors * 3.1 + 1.2];
  const left = -width / 2;
  const [front, side] = [camera.facing(0, left), camera.receding(left + width)];
  const faces = { front: sunlit(mood, timber), side: shaded(mood, timber), top: timber };
  const rock = { front: sunlit(mood, '#b5aa9c'), side: shaded(mood, '#a89e92'), top: '#c9bfb2' };
  const peak = height + width * 0.42;
  const roof = { lit: sunlit(mood, tiles), dim: shaded(mood, tiles) };
  const at = (x: number, y: number, z: number) => camera.point([x, y, z]);
  const [over, drop] = [1.3, 0.9];
  const gable = [at(left, height, 0), at(0, peak, 0), at(left + width, height, 0)];
  const slope = [
    at(0, peak + 0.3, -over),
    at(0, peak + 0.3, depth + over),
    at(left + width + over, height - drop, depth + over),
    at(left + width + over, height - drop, -over),
  ];
  const verge = (x: number) => [
    at(0, peak + 0.3, -over),
    at(x, height - drop, -over),
    at(x, height - drop - 0.7, -over),
    at(0, peak - 0.5, -over),
  ];
  const panes = (span: number, columns: number, rows: number) => ({
    left: 0.8,
    bottom: 2,
    columns,
    rows,
    pitch: [(span - 0.6) / columns, 3.1] as const,
    size: [(span - 0.6) / columns - 1, 1.9] as const,
  });
  const rail = sunlit(mood, lighter(timber, 0.35));
  const decks = steps(4.5, 4.5 + 3.1 * (floors - 2), Math.max(1, floors - 2));
  const [glowX, glowY] = at(0, 2.5, -2);
  return (
    camera.block([left + width * 0.72, height, depth * 0.6], [1.5, width * 0.4, 1.5], rock) +
    camera.block([left, 0, 0], [width, height, depth], faces) +
    shape(gable, faces.front) +
    courses(front, 0, width, steps(1.6, height, floors * 5), darker(faces.front, 0.18), 1) +
    shape(panel(front, 0, 0, width, 1.5), rock.front) +
    shape(panel(side, 0, 0, depth, 1.5), rock.side) +
    windows(stage, front, panes(width, 5, floors), mood.awake + 0.25) +
    windows(stage, side, panes(depth, 4, floors), mood.awake + 0.1) +
    shape(
      [
        at(-2.4, height + 0.6, 0),
        at(-2.4, height + 2, 0),
        at(0, peak - 1.8, 0),
        at(2.4, height + 2, 0),
        at(2.4, height + 0.6, 0),
      ],
      mood.awake > 0.2 ? mood.lamp : mood.glass,
    ) +
    posts(front, [width / 2], height + 0.6, peak - 1.6, rail, 3) +
    decks
      .map(
        (up) =>
          camera.block([left, up, -1.6], [width, 0.25, 1.6], {
            front: rail,
            side: faces.side,
            top: rail,
          }) +
          courses(camera.facing(-1.6, left), 0, width, [up + 1.1], rail, 3) +
          posts(camera.facing(-1.6, left), steps(0, width, 20), up, up + 1.1, rail, 1.2),
      )
      .join('') +
    posts(camera.facing(-1.6, left), steps(0.2, width - 0.2, 4), 0, height, rail, 4) +
    shape(slope, paints.across([0, mix(roof.lit, mood.sky[1], 0.12)], [1, roof.dim])) +
    shape(verge(left - over), roof.lit) +
    shape(verge(left + width + over), darker(roof.dim, 0.2)) +
    oval(glowX, glowY, 230, 80, paints.glow(mood.lamp, mood.glow * 0.8))
  );
}
