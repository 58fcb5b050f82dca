/*
 * Draws the travel icons and shares the aeroplane path with the badges. `Aeroplane` and
 * `LoactionPin` take their colour from a prop; the others have fixed colours. Holes come from the
 * even-odd rule or from the direction of a path, and `SteeringWheel` uses a mask to trim lines at
 * its edge.
 */
import { Circle, G, Mask, Path } from 'react-native-svg';
import { Color } from '../theme/color';
import { filledIcon, icon } from './icon';

/**
 * A change here also changes the flight badges, which shrink and turn this drawing.
 */
export const AEROPLANE =
  'M13.75 5v3.48a.6 .6 0 0 0 .28 .51l7.15 4.46a.9 .9 0 0 1 .42 .76v1.09a.6 .6 0 0 1-.78 .57l-6.57-2.01a.4 .4 0 0 0-.52 .37l-.12 3.57a.4 .4 0 0 0 .15 .34l2.21 1.69a.6 .6 0 0 1 .23 .48v.75a.5 .5 0 0 1-.63 .49l-3.49-.92a.3 .3 0 0 0-.16 0l-3.49 .92a.5 .5 0 0 1-.63-.49v-.75a.6 .6 0 0 1 .23-.48l2.21-1.69a.4 .4 0 0 0 .15-.34l-.12-3.57a.4 .4 0 0 0-.52-.37l-6.57 2.01a.6 .6 0 0 1-.78-.57v-1.09a.9 .9 0 0 1 .42-.76l7.15-4.46a.6 .6 0 0 0 .28-.51v-3.48V5c0-1.8.75-3.5 1.75-3.5s1.75 1.7 1.75 3.5z';

export const Aeroplane = filledIcon(AEROPLANE, Color.DARK);

/**
 * `icon` takes the view box from these numbers, too, so the paths count in 16 units.
 */
const SMALL = { width: 16, height: 16 };

export const Meal = icon({
  ...SMALL,
  // Both shapes are drawn upright around x = 8 and turned by 45 degrees in opposite directions
  // around (8, 8), so they cross there.
  draw: () => (
    <>
      <Path
        fill={Color.GREY_PURPLE}
        transform="rotate(-45 8 8)"
        d="M6.05 .67a.37 .37 0 0 1 .37-.37h.01a.37 .37 0 0 1 .37 .37v2.33a.3 .3 0 0 0 .3 .3h.23a.3 .3 0 0 0 .29-.3v-2.33a.37 .37 0 0 1 .38-.37h.01a.37 .37 0 0 1 .37 .37v2.33a.3 .3 0 0 0 .3 .3h.22a.3 .3 0 0 0 .3-.3v-2.33a.37 .37 0 0 1 .37-.37h.01a.37 .37 0 0 1 .37 .37v3.63a1.2 1.2 0 0 1-1.2 1.2v9.46a.74 .74 0 0 1-.74 .74h-.02a.74 .74 0 0 1-.74-.74v-9.46a1.2 1.2 0 0 1-1.2-1.2z"
      />
      <Path
        fill={Color.GREY_PURPLE}
        stroke={Color.GREY_PURPLE}
        strokeWidth={0.2}
        transform="rotate(45 8 8)"
        d="M8 .3c1.25 0 2.05 1.3 2.05 2.8 0 1.2-.45 2-1.3 2.5v9.35a.75 .75 0 0 1-1.5 0V5.6c-.85-.5-1.3-1.3-1.3-2.5C5.95 1.6 6.75 .3 8 .3Z"
      />
    </>
  ),
});

export const Seat = icon({
  ...SMALL,
  draw: () => (
    <Path
      fill={Color.GREY_PURPLE}
      fillRule="evenodd"
      d="M2.96 3.35a1.45 1.45 0 0 1 1.42-1.75h.35a1.45 1.45 0 0 1 1.41 1.15l1.08 5.05a.5 .5 0 0 0 .49 .4h3.39a1.5 1.5 0 0 1 1.5 1.5v.01a1.49 1.49 0 0 1-1.49 1.49h-5.13a1.7 1.7 0 0 1-1.66-1.35zM8 5.59a.69 .69 0 0 1 .69-.69h3.62a.69 .69 0 0 1 .69 .69v.02a.69 .69 0 0 1-.69 .69h-3.62a.69 .69 0 0 1-.69-.69zM5.8 13.49a.69 .69 0 0 1 .69-.69h5.42a.69 .69 0 0 1 .69 .69v.02a.69 .69 0 0 1-.69 .69h-5.42a.69 .69 0 0 1-.69-.69z"
    />
  ),
});

export const Baggage = icon({
  ...SMALL,
  // No fill rule is set here. The opening in the middle part is a hole because its outline runs
  // against the direction of the part around it.
  draw: () => (
    <Path
      fill={Color.GREY_PURPLE}
      d="M2.4 6.3a1.3 1.3 0 0 1 1.3-1.3h.8v8.8h-.8a1.3 1.3 0 0 1-1.3-1.3zM5.7 3a1.2 1.2 0 0 1 1.2-1.2h2.2a1.2 1.2 0 0 1 1.2 1.2v10.8h-4.6zM7.3 3.2a.2 .2 0 0 0-.2 .2v1.6h1.8v-1.6a.2 .2 0 0 0-.2-.2zM11.5 5h.8a1.3 1.3 0 0 1 1.3 1.3v6.2a1.3 1.3 0 0 1-1.3 1.3h-.8z"
    />
  ),
});

/**
 * Without a view box the units keep their size: in a box of 16 by 24 the drawing still covers 8 by
 * 12.
 */
export const LoactionPin = icon({
  width: 8,
  height: 12,
  root: { viewBox: undefined },
  own: { color: '#A8A9AE' },
  draw: ({ color }) => (
    <Path
      fill={color}
      fillRule="evenodd"
      d="M4 0a4 4 0 0 1 4 4c0 2.6-2.3 6-3.3 7.6a.8.8 0 0 1-1.4 0C2.3 10 0 6.6 0 4a4 4 0 0 1 4-4Zm0 2.5a1.5 1.5 0 1 0 0 3 1.5 1.5 0 0 0 0-3Z"
    />
  ),
});

export const SteeringWheel = icon({
  // The two lines run past the rim: their ends at (20.6, 5.97) and (3.4, 5.97) are about 10.5
  // units from the centre, and the mask of radius 10 cuts them off. The small circle turns the
  // inherited stroke off, or it would grow beyond its radius of 1.25.
  draw: (_, id) => (
    <>
      <Mask id={id}>
        <Circle cx={12} cy={12} r={10} fill={Color.WHITE} />
      </Mask>
      <Path
        fill={Color.GREY_PURPLE}
        fillRule="evenodd"
        d="M12 2a10 10 0 1 1 0 20 10 10 0 0 1 0-20ZM4.88 10h4.77a3.1 3.1 0 0 1 4.7 0h4.77a7.4 7.4 0 0 0-14.24 0ZM4.7 13.2a7.4 7.4 0 0 0 5.9 6.07v-4.5a3.1 3.1 0 0 1-1.46-1.57ZM19.3 13.2a7.4 7.4 0 0 1-5.9 6.07v-4.5a3.1 3.1 0 0 0 1.46-1.57Z"
      />
      <G stroke={Color.WHITE} mask={`url(#${id})`}>
        <Circle cx={12} cy={12} r={1.25} fill={Color.WHITE} stroke="none" />
        <Path d="M17.98 7.81l2.62-1.84M6.02 7.81 3.4 5.97" />
      </G>
    </>
  ),
});
