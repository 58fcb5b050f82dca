/*
 * Draws outline icons with `Line` and solid ones with `Path`. The helpers cover the plain 24-unit
 * outlines; the other icons call `icon` directly, for instance for another size, a thinner stroke
 * or several layers. In a layered icon the later element lies on top.
 */
import { Path, Rect } from 'react-native-svg';
import { Color } from '../theme/color';
import { fixedLineIcon, icon, Line, lineIcon } from './icon';

/**
 * A `stroke` prop does not recolour this icon: it goes to the `Svg` element, and the path has a
 * stroke of its own.
 */
export const Camera = fixedLineIcon(
  'M8.5 4.5h7L17 7h2a2 2 0 0 1 2 2v9a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2V9a2 2 0 0 1 2-2h2zM12 16.75a3.5 3.5 0 1 0 0-7 3.5 3.5 0 0 0 0 7Z',
  Color.BATTLESHIP_GREY_TWO,
);
export const Image = fixedLineIcon(
  'M6 4h12a2 2 0 0 1 2 2v12a2 2 0 0 1-2 2H6a2 2 0 0 1-2-2V6a2 2 0 0 1 2-2ZM15 10.5a1.5 1.5 0 1 0 0-3 1.5 1.5 0 0 0 0 3ZM4 16.5l4.75-5 8 8.5',
  Color.BATTLESHIP_GREY_TWO,
);
export const Calendar = lineIcon(
  'M6 5h12a2 2 0 0 1 2 2v11a2 2 0 0 1-2 2H6a2 2 0 0 1-2-2V7a2 2 0 0 1 2-2ZM8 3v4M16 3v4M4 10.5h16',
  Color.DARK,
);
export const CreditCard = fixedLineIcon(
  'M5 5.5h14a2 2 0 0 1 2 2v9a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2v-9a2 2 0 0 1 2-2ZM3 10h18',
  Color.GREY_PURPLE,
);
export const User = lineIcon(
  'M12 11a3.75 3.75 0 1 0 0-7.5 3.75 3.75 0 0 0 0 7.5ZM4.5 20.5c.5-3.5 3.5-5.5 7.5-5.5s7 2 7.5 5.5',
  Color.DARK,
);

export const Person = icon({
  width: 16,
  height: 16,
  own: { stroke: 'black' },
  // `Line` spreads its props after its defaults, so the width of 1 replaces the usual 2.
  draw: ({ stroke }) => (
    <Line
      stroke={stroke}
      strokeWidth={1}
      d="M8 7.5a2.75 2.75 0 1 0 0-5.5 2.75 2.75 0 0 0 0 5.5ZM2.5 14c.4-2.5 2.5-4 5.5-4s5.1 1.5 5.5 4"
    />
  ),
});

export const People = icon({
  width: 12,
  height: 12,
  root: { viewBox: undefined },
  draw: () => (
    <Line
      stroke={Color.GREY_PURPLE}
      strokeWidth={1}
      d="M4.5 5a1.75 1.75 0 1 0 0-3.5 1.75 1.75 0 0 0 0 3.5ZM1 10.5C1 8.5 2.5 7.25 4.5 7.25S8 8.5 8 10.5M8 1.5a1.75 1.75 0 0 1 0 3.5M9.5 7.5c1 .5 1.5 1.5 1.5 3"
    />
  ),
});

export const File = icon({
  // The white path must come second, or the page would cover it.
  draw: () => (
    <>
      <Path
        fill={Color.TWILIGHT_BLUE}
        fillRule="evenodd"
        d="M6 2h6.5v5.5a2 2 0 0 0 2 2H20V20a2 2 0 0 1-2 2H6a2 2 0 0 1-2-2V4a2 2 0 0 1 2-2ZM14 2.4 19.6 8H14.5a.5.5 0 0 1-.5-.5z"
      />
      <Path
        fill={Color.WHITE}
        fillRule="evenodd"
        d="M6 17.75v-5.5h2.15a1.85 1.85 0 0 1 0 3.7H7.25v1.8zM7.25 13.4v1.4h.8a.7 .7 0 0 0 0-1.4zM10.25 17.75v-5.5h1.6a2.75 2.75 0 0 1 0 5.5zM11.5 13.45v3.1h.35a1.55 1.55 0 0 0 0-3.1zM15.3 17.75v-5.5h3v1.15h-1.75v1.1h1.5v1.15h-1.5v2.1z"
      />
    </>
  ),
});

export const Briefcase = icon({
  // The curved path has no fill of its own, so it inherits `none` from the `Svg` element and stays
  // an open line.
  draw: () => (
    <>
      <Rect x={2} y={7.349} width={20} height={14.651} rx={2} fill={Color.TWILIGHT_BLUE} />
      <Path
        stroke={Color.TWILIGHT_BLUE}
        strokeWidth={2}
        d="M8 7.5V5a2 2 0 0 1 2-2h4a2 2 0 0 1 2 2v2.5"
      />
    </>
  ),
});

export const Rupee = icon({
  draw: () => (
    <Path
      fill={Color.TWILIGHT_BLUE}
      fillRule="evenodd"
      d="M12 2a10 10 0 1 1 0 20 10 10 0 0 1 0-20ZM7.5 6h9v1.6h-2.9a3.8 3.8 0 0 1 .65 1.6h2.25v1.6h-2.33a3.8 3.8 0 0 1-3.47 2.8l3.7 3.7-1.13 1.13l-5.77-5.77V12h3a2.2 2.2 0 0 0 1.96-1.2H7.5V9.2h5.12A2.2 2.2 0 0 0 10.5 7.6h-3z"
    />
  ),
});

/**
 * A disc of radius 4.75 around the origin, so that a `translate` places its centre. The plus runs
 * against the direction of the disc; under the default fill rule, only that makes it a hole.
 */
const PLUS_BADGE =
  'M0-4.75a4.75 4.75 0 1 1 0 9.5 4.75 4.75 0 0 1 0-9.5ZM-.35-2.6a.4 .4 0 0 0-.4 .4v1.45h-1.45a.4 .4 0 0 0-.4 .4v.7a.4 .4 0 0 0 .4 .4h1.45v1.45a.4 .4 0 0 0 .4 .4h.7a.4 .4 0 0 0 .4-.4v-1.45h1.45a.4 .4 0 0 0 .4-.4v-.7a.4 .4 0 0 0-.4-.4h-1.45v-1.45a.4 .4 0 0 0-.4-.4z';

/**
 * The badge reaches x = 19.5 + 4.75 = 24.25, which a box of 24 units would cut off. The arc of
 * radius 5.9 in the bag has the same centre as the badge and leaves a gap of 5.9 - 4.75 = 1.15
 * around it.
 */
export const NewTravel = icon({
  width: 25,
  height: 25,
  root: { viewBox: '0 0 26 26', fill: undefined },
  draw: () => (
    <>
      <Path
        fill={Color.TWILIGHT_BLUE}
        d="M4 7h16a2 2 0 0 1 2 2v4.66A5.9 5.9 0 0 0 13.95 21H4a2 2 0 0 1-2-2V9a2 2 0 0 1 2-2ZM7 7V5a3 3 0 0 1 3-3h4a3 3 0 0 1 3 3v2h-2V5a1 1 0 0 0-1-1h-4a1 1 0 0 0-1 1v2z"
      />
      <Path fill={Color.TWILIGHT_BLUE} transform="translate(19.5 19)" d={PLUS_BADGE} />
    </>
  ),
});

/**
 * The gap is the same as in `NewTravel`, so whoever moves the badge must move the arc in the
 * larger path, too. The right edge is at 17.75 + 4.75 = 22.5, which fits the default box.
 */
export const NewExpense = icon({
  root: { fill: undefined },
  draw: () => (
    <>
      <Path
        fill={Color.TWILIGHT_BLUE}
        d="M3.5 4h4.7a2 2 0 0 1 1.5.7L11.5 6.8h7a2 2 0 0 1 2 2V12.03A5.9 5.9 0 0 0 12.3 19.5H3.5a2 2 0 0 1-2-2V6a2 2 0 0 1 2-2Z"
      />
      <Path fill={Color.TWILIGHT_BLUE} transform="translate(17.75 17.25)" d={PLUS_BADGE} />
    </>
  ),
});
