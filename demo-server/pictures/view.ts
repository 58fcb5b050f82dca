import { darker, mix } from './colour';
import { drawLandmark, extents, type Landmark } from './landmarks';
import { sunlit } from './mood';
import { hills, peaks } from './scenery/hills';
import { shrubs } from './scenery/plants';
import { sky } from './scenery/sky';
import { skyline } from './scenery/town';
import { weather } from './scenery/weather';
import { type Stage } from './stage';
import { box, group } from './svg';

const grounds = { sea: '#3f97aa', lake: '#3f97aa', meadow: '#7d9c62', snow: '#eef3f9' };

/** A landmark, with what is behind and in front of it. */
export type View = {
  landmark: Landmark;
  behind: 'hills' | 'peaks' | 'town';
  before: keyof typeof grounds;
};

export type Frame = {
  width: number;
  height: number;
  /** The height of the ground line, on which the landmark stands. Below it is only empty ground. */
  ground: number;
  /** Width of the left part, which contains only sky and low hills, because text covers it. */
  calm?: number;
};

/** Draws a view in a frame of any shape. The landmark is never cut off. */
export function drawView(stage: Stage, { landmark, behind, before }: View, frame: Frame): string {
  const { paints, random, mood } = stage;
  const { width, height, ground, calm = 0 } = frame;
  const room = width - calm;
  /** The landscape behind the landmark is drawn for a sky that is 320 high. */
  const size = ground / 320;
  const [left, right, tip] = extents[landmark];
  const fit = Math.min((ground * 0.86) / tip, (room * 0.92) / (right - left), size * 1.6);
  const surface = sunlit(mood, grounds[before]);
  const green = before === 'snow' ? '#a9bcc0' : undefined;

  const place = (content: string, x: number, scale: number) => {
    const factor = scale.toFixed(3);
    return group(content, `transform="matrix(${factor} 0 0 ${factor} ${Math.round(x)} ${ground})"`);
  };
  return (
    sky(paints, random, mood, width, ground, calm) +
    (behind === 'peaks'
      ? place(peaks(stage, 0, room / size), calm && calm + 130 * size, size * 0.85)
      : '') +
    place(hills(stage, 0, 60, width / size), 0, size) +
    (behind === 'town' ? place(skyline(stage, 0, room / size), calm, size) : '') +
    box(
      0,
      ground - 1,
      width,
      height - ground + 1,
      paints.down([0, mix(surface, mood.sky[2], 0.4)], [1, darker(surface, 0.2)]),
    ) +
    place(drawLandmark(landmark, stage, 0), calm + room / 2 - ((left + right) / 2) * fit, fit) +
    (before === 'sea' ? '' : shrubs(random, mood, 0, width, ground + 2, size * 20, green)) +
    weather(stage, calm, width, ground)
  );
}
