/*
 * Defines the icons for moving and turning: chevrons, a clock with an arrow, a refund arrow and a
 * navigation pointer. The chevrons are single lines made by `lineIcon`, the others draw their
 * shapes through `icon`.
 */
import { Path } from 'react-native-svg';
import { Color } from '../theme/color';
import { icon, Line, lineIcon } from './icon';

export const ChevronLeft = lineIcon('M15.25 5.5 8.75 12l6.5 6.5', Color.DARK, {
  size: undefined,
  strokeWidth: undefined,
});

/**
 * The mirror image of `ChevronLeft` about x = 12: the tip at 8.75 becomes 24 - 8.75 = 15.25.
 */
export const ChevronRight = lineIcon('m8.75 5.5 6.5 6.5-6.5 6.5', Color.DARK, {
  strokeWidth: undefined,
});

export const ChevronDown = lineIcon('m5.5 8.75 6.5 6.5 6.5-6.5', Color.DARK);

export const Reschedule = icon({
  own: { stroke: '#009AFF' },
  // The corner of the arrowhead and the start of the arc are both at 20.4, 8.75. Move them
  // together.
  draw: ({ stroke }) => (
    <>
      <Line stroke={stroke} d="M20.4 3.75v5h-5" />
      <Line
        stroke={stroke}
        strokeLinejoin="miter"
        d="M20.4 8.75a9 9 0 1 0 .4 5.25M12 7.25V12l3.25 1.75"
      />
    </>
  ),
});

export const Refund = icon({
  width: 16,
  height: 18,
  own: { stroke: Color.DODGER_BLUE },
  // The arc starts at the arrowhead's corner, 2.1, 6.25, and curves around the middle of the 16 ×
  // 18 area.
  draw: ({ stroke }) => (
    <>
      <Line stroke={stroke} strokeWidth={1} d="M2.1 2.25v4h4" />
      <Line
        stroke={stroke}
        strokeWidth={1}
        strokeLinejoin="miter"
        d="M2.1 6.25A6.5 6.5 0 1 1 2.1 11.75"
      />
    </>
  ),
});

export const Navigation = icon({
  own: { fill: Color.DODGER_BLUE, stroke: undefined },
  draw: ({ fill }) => (
    <Path
      fill={fill}
      d="M19.86 2.51a1.25 1.25 0 0 1 1.63 1.63l-6.35 15.66a1.15 1.15 0 0 1-2.15-.05l-2.16-6.09a.8 .8 0 0 0-.49-.49l-6.09-2.16a1.15 1.15 0 0 1-.05-2.15z"
    />
  ),
});
