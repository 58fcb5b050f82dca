/*
 * Defines the icons for actions such as search, edit, delete and approve. Plain outlines are a
 * path and a colour given to `lineIcon` or `fixedLineIcon`. Icons with several shapes, fills or a
 * size of their own give `icon` a `draw` function, which returns the shapes and reads the colours
 * and widths named in `own`. Outlines that more than one icon needs are constants at the top.
 */
import { Circle, ClipPath, G, Line as StraightLine, Path, Rect } from 'react-native-svg';
import { Color } from '../theme/color';
import { fixedLineIcon, icon, Line, lineIcon } from './icon';

/**
 * Drawn on a grid of 24 units. `Edit` has to scale it down to fit 16.
 */
const PENCIL =
  'M5.5 19.37a.7 .7 0 0 1-.87-.87l1.17-3.74a.6 .6 0 0 1 .15-.25l8.17-8.17a.3 .3 0 0 1 .43 0l3.11 3.11a.3 .3 0 0 1 0 .43l-8.17 8.17a.6 .6 0 0 1-.25 .15zM15.68 5.21a.3 .3 0 0 1 0-.42l1.13-1.13a1.5 1.5 0 0 1 2.12 0l1.41 1.41a1.5 1.5 0 0 1 0 2.12l-1.13 1.13a.3 .3 0 0 1-.42 0z';
/**
 * Drawn for 16 units, so both phone icons use it without scaling, one filled and one as an
 * outline.
 */
const HANDSET =
  'M3.4 2h2a1 1 0 0 1 .97.76l.5 2a1 1 0 0 1-.26.95L5.5 6.8a8.6 8.6 0 0 0 3.7 3.7l1.1-1.1a1 1 0 0 1 .94-.27l2 .5a1 1 0 0 1 .76.97v2a1.4 1.4 0 0 1-1.47 1.4C6.73 13.67 2.33 9.27 2 3.47A1.4 1.4 0 0 1 3.4 2z';
/**
 * The lens has its centre at 10.5, 10.5 and a radius of 7. The plus in `ZooomIn` is centred on the
 * same point: it starts at 7.75 and is 5.5 long.
 */
const MAGNIFIER = 'M10.5 17.5a7 7 0 1 0 0-14 7 7 0 0 0 0 14ZM15.5 15.5l5 5';
/**
 * Two half arcs, because an arc that ends where it starts draws nothing. A path appended to this
 * one must begin with a capital `M`, or it would be placed relative to the circle.
 */
const CIRCLE = 'M12 21a9 9 0 1 0 0-18 9 9 0 0 0 0 18Z';

export const Cross = lineIcon('m5.5 5.5 13 13m0-13-13 13', Color.DARK, { strokeWidth: undefined });
export const Check = lineIcon('m4.5 12.5 5 5 10-10.5', Color.DARK);
/**
 * The ring is left open from 16.3, 4.1 to 20.9, 10.7, and the long arm of the tick passes through
 * this gap.
 */
export const CheckCircle = lineIcon(
  'M20.9 10.7a9 9 0 1 1-4.6-6.6M8 11.5l3.75 3.75L21 6',
  Color.DARK,
);
export const Plus = lineIcon('M12 5v14M5 12h14', Color.DARK);
export const PlusCircle = fixedLineIcon(`${CIRCLE}M12 8v8M8 12h8`, Color.WHITE);
export const Search = fixedLineIcon(MAGNIFIER, Color.DARK);
export const ZooomIn = fixedLineIcon(`${MAGNIFIER}M10.5 7.75v5.5M7.75 10.5h5.5`, Color.WHITE);
export const Upload = fixedLineIcon(
  'M4 15.5V18a2 2 0 0 0 2 2h12a2 2 0 0 0 2-2v-2.5M12 15V4M7.5 8.5 12 4l4.5 4.5',
  Color.BATTLESHIP_GREY_TWO,
);
export const Sort = fixedLineIcon('M4 6.5h16M4 12h11M4 17.5h6', Color.DODGER_BLUE);

export const Minus = icon({
  own: { stroke: Color.DODGER_BLUE, strokeWidth: 1.5 },
  draw: ({ stroke, strokeWidth }) => (
    <Line stroke={stroke} strokeWidth={strokeWidth} d="M5 12h14" />
  ),
});

/**
 * `knob` is the x of the upright stroke. For 14.5 the row runs from 3.5 to 14.5, skips 4 units,
 * and goes on from 18.5 to 20.5. Keep `knob` between 3.5 and 16.5, or one of the lines runs
 * backwards. `y` is also the React key, so it must differ between rows.
 */
const SLIDERS = [
  { y: 6, knob: 14.5 },
  { y: 12, knob: 7.5 },
  { y: 18, knob: 12.5 },
];

export const Filter = icon({
  own: { stroke: Color.DODGER_BLUE },
  draw: ({ stroke }) => (
    <G stroke={stroke} strokeWidth={2} strokeLinecap="round">
      {SLIDERS.map(({ y, knob }) => (
        <G key={y}>
          <StraightLine x1={3.5} y1={y} x2={knob} y2={y} />
          <StraightLine x1={knob} y1={y - 2} x2={knob} y2={y + 2} />
          <StraightLine x1={knob + 4} y1={y} x2={20.5} y2={y} />
        </G>
      ))}
    </G>
  ),
});

/**
 * The path is also the React key of its line, so no two entries may be equal.
 */
const BIN = [
  'M4 6.5h16M9 6.5V5a1.5 1.5 0 0 1 1.5-1.5h3A1.5 1.5 0 0 1 15 5v1.5',
  'm6 6.5.8 12.1a2 2 0 0 0 2 1.9h6.4a2 2 0 0 0 2-1.9L18 6.5',
  'M10 11v5',
  'M14 11v5',
];

/**
 * `draw` reads only the width. The bin is red whatever `stroke` is.
 */
export const Trash = icon({
  own: { strokeWidth: 2, stroke: undefined },
  draw: ({ strokeWidth }) =>
    BIN.map((d) => <Line key={d} stroke={Color.PASTEL_RED} strokeWidth={strokeWidth} d={d} />),
});

export const EditFilled = icon({ draw: () => <Path fill={Color.DODGER_BLUE} d={PENCIL} /> });

export const Edit = icon({
  width: 16,
  height: 16,
  // 24 × 0.667 is about 16, the size of this icon.
  draw: () => <Path fill={Color.DODGER_BLUE} transform="scale(0.667)" d={PENCIL} />,
});

export const EditWithBlueBackground = icon({
  // The even-odd rule cuts the pencil out of the blue disc, and the white circle shows through the
  // holes. The circle must come first and stay smaller than the disc's radius of 10, or white
  // would cover the blue or show at the edge.
  draw: () => (
    <>
      <Circle cx={12} cy={12} r={7.125} fill={Color.WHITE} />
      <Path
        fill={Color.DODGER_BLUE}
        fillRule="evenodd"
        d="M12 2a10 10 0 1 1 0 20 10 10 0 0 1 0-20ZM8.49 15.98a.38 .38 0 0 1-.47-.47l.63-2.02a.32 .32 0 0 1 .08-.13l4.42-4.41a.16 .16 0 0 1 .22 0l1.68 1.68a.16 .16 0 0 1 0 .22l-4.41 4.42a.32 .32 0 0 1-.13 .08zM13.99 8.33a.16 .16 0 0 1 0-.22l.61-.62a.81 .81 0 0 1 1.14 0l.77 .77a.81 .81 0 0 1 0 1.14l-.62 .61a.16 .16 0 0 1-.22 0z"
      />
    </>
  ),
});

export const Phone = icon({
  width: 16,
  height: 16,
  own: { fill: Color.DODGER_BLUE },
  draw: ({ fill }) => <Path fill={fill} d={HANDSET} />,
});

export const PhoneIcon = icon({
  width: 16,
  height: 16,
  own: { stroke: Color.DARK },
  draw: ({ stroke }) => <Line stroke={stroke} strokeWidth={1} d={HANDSET} />,
});

export const Approve = icon({
  // Later shapes cover earlier ones, so the square must come before the tick.
  draw: () => (
    <>
      <Rect x={2} y={2} width={20} height={20} rx={2} fill={Color.DARK_SEA_FOAM} />
      <Path
        fill={Color.WHITE}
        d="M7 12.4a1.1 1.1 0 0 0 0 1.55l2.62 2.63a1.1 1.1 0 0 0 1.59-.04l5.86-6.39a1.1 1.1 0 0 0-.07-1.55a1.1 1.1 0 0 0-1.55 .07l-5.08 5.54l-1.82-1.81a1.1 1.1 0 0 0-1.55 0z"
      />
    </>
  ),
});

export const Reject = icon({
  draw: () => (
    <>
      <Rect x={2} y={2} width={20} height={20} rx={2} fill={Color.PASTEL_RED} />
      <Path
        fill={Color.WHITE}
        d="M15.12 7.35a.99 .99 0 0 1 1.4 0l.13 .13a.99 .99 0 0 1 0 1.4l-3.12 3.12l3.12 3.12a.99 .99 0 0 1 0 1.4l-.13 .13a.99 .99 0 0 1-1.4 0l-3.12-3.12l-3.12 3.12a.99 .99 0 0 1-1.4 0l-.13-.13a.99 .99 0 0 1 0-1.4l3.12-3.12l-3.12-3.12a.99 .99 0 0 1 0-1.4l.13-.13a.99 .99 0 0 1 1.4 0l3.12 3.12z"
      />
    </>
  ),
});

export const CopyIcon = icon({
  width: 14,
  height: 14,
  root: { viewBox: undefined },
  // The clip path is found by its id. In a browser ids are shared by the whole page, so `id` must
  // differ between the icons on it.
  draw: (_, id) => (
    <>
      <ClipPath id={id}>
        <Rect width={14} height={14} />
      </ClipPath>
      <G
        stroke={Color.DODGER_BLUE}
        strokeWidth={1}
        strokeLinecap="round"
        strokeLinejoin="round"
        clipPath={`url(#${id})`}
      >
        <Rect x={5} y={5} width={8} height={8} rx={1.5} />
        <Path d="M3 9h-.5A1.5 1.5 0 0 1 1 7.5v-5A1.5 1.5 0 0 1 2.5 1h5A1.5 1.5 0 0 1 9 2.5V3" />
      </G>
    </>
  ),
});
