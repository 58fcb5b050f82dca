/*
 * Builds the status icons from path data. Those made with `lineIcon` or `filledIcon` take their
 * colour from a prop, while those made with `icon` directly have fixed colours, since they declare
 * no `own` props. `Clock` is the one that needs an id, because it refers to its own mask.
 */
import { Circle, G, Mask, Path, Rect } from 'react-native-svg';
import { Color } from '../theme/color';
import { filledIcon, icon, lineIcon } from './icon';

/**
 * Two circles of radius 10 and 8: the even-odd rule leaves a ring two units wide.
 */
const RING = 'M12 2a10 10 0 1 1 0 20 10 10 0 0 1 0-20Zm0 2a8 8 0 1 0 0 16 8 8 0 0 0 0-16Z';
const CLOCK =
  'M8 1.5a6.5 6.5 0 1 1 0 13 6.5 6.5 0 0 1 0-13ZM8 4.1a1.1 1.1 0 0 0-1.1 1.1v3.1a1.1 1.1 0 0 0 .53 .94l1.96 1.18a1.1 1.1 0 0 0 1.51-.37a1.1 1.1 0 0 0-.37-1.51l-1.43-.86v-2.48a1.1 1.1 0 0 0-1.1-1.1z';

/**
 * The last segment is only 0.01 long; the round ends of `Line` make it a dot.
 */
export const Info = lineIcon(
  'M12 21a9 9 0 1 0 0-18 9 9 0 0 0 0 18ZM12 11.5v5M12 7.75h.01',
  Color.DARK,
);
export const RadioPassive = filledIcon(RING, Color.GREY_PURPLE);
/**
 * A point in the middle lies inside three circles, an odd number, so the added disc of radius 5 is
 * filled while the gap around it stays empty.
 */
export const RadioActive = icon({
  draw: () => (
    <Path
      fill={Color.DODGER_BLUE}
      fillRule="evenodd"
      d={`${RING}M12 7a5 5 0 1 1 0 10 5 5 0 0 1 0-10Z`}
    />
  ),
});
export const RatingStar = filledIcon(
  'M11.01 3.9a1.1 1.1 0 0 1 1.98 0l2.15 4.36a.4 .4 0 0 0 .3 .22l4.82 .7a1.1 1.1 0 0 1 .61 1.88l-3.49 3.39a.4 .4 0 0 0-.11 .36l.82 4.79a1.1 1.1 0 0 1-1.6 1.16l-4.3-2.26a.4 .4 0 0 0-.38 0l-4.3 2.26a1.1 1.1 0 0 1-1.6-1.16l.82-4.79a.4 .4 0 0 0-.11-.36l-3.49-3.39a1.1 1.1 0 0 1 .61-1.88l4.82-.7a.4 .4 0 0 0 .3-.22z',
  Color.TWILIGHT_BLUE,
);
export const ThumbsUp = filledIcon(
  'M.6 6a.5 .5 0 0 1 .5-.5h1.1a.5 .5 0 0 1 .5 .5v5.7a.5 .5 0 0 1-.5 .5h-1.1a.5 .5 0 0 1-.5-.5zM3.9 5.87a.3 .3 0 0 1 .03-.13l2.18-4.71a.9 .9 0 0 1 .98-.51l.35 .07a1.15 1.15 0 0 1 .92 1.37l-.46 2.16a.4 .4 0 0 0 .39 .48h2.79a1.2 1.2 0 0 1 1.18 1.4l-.86 5.04a1.4 1.4 0 0 1-1.38 1.16h-5.82a.3 .3 0 0 1-.3-.3z',
  Color.WARM_BLUE,
  { width: 13, height: 13 },
);

export const Bell = icon({
  draw: () => (
    <>
      <Circle cx={12} cy={12} r={10} fill={Color.DODGER_BLUE} />
      <Path
        fill={Color.WHITE}
        fillRule="evenodd"
        d="M12 5.75A4.25 4.25 0 0 1 16.25 10c0 2.6.6 3.6 1.25 4.4a.7.7 0 0 1-.55 1.15h-9.9a.7.7 0 0 1-.55-1.15c.65-.8 1.25-1.8 1.25-4.4A4.25 4.25 0 0 1 12 5.75ZM10.4 16.7h3.2a1.6 1.6 0 0 1-3.2 0Z"
      />
    </>
  ),
});

/**
 * The undefined `viewBox` replaces the default one, so a larger `width` or `height` gives more
 * room and does not enlarge the drawing.
 */
export const Warning = icon({
  width: 16,
  height: 16,
  root: { viewBox: undefined },
  draw: () => (
    <G stroke={Color.PASTEL_RED} strokeWidth={1} strokeLinecap="round" strokeLinejoin="round">
      <Path d="M7.13 2.5a1 1 0 0 1 1.74 0l5.5 9.75a1 1 0 0 1-.87 1.5h-11a1 1 0 0 1-.87-1.5zM8 6v3.5M8 11.5h.01" />
    </G>
  ),
});

export const Clock = icon({
  width: 16,
  height: 16,
  // Red is painted over the black shape where the mask is white. The stroke of the mask also
  // narrows the cut-out hands, from 2.2 units to 1.2.
  draw: (_, id) => (
    <>
      <Mask id={id} x={0} y={0} width={16} height={16} maskUnits="userSpaceOnUse">
        {/* The stroke makes the mask half a unit wider than the black shape. Otherwise the soft
            edge of the black shape would be visible as a dark line around the red. */}
        <Path fill={Color.WHITE} stroke={Color.WHITE} fillRule="evenodd" d={CLOCK} />
      </Mask>
      <Path fill={Color.BLACK} fillRule="evenodd" d={CLOCK} />
      <G mask={`url(#${id})`}>
        <Rect width={16} height={16} fill={Color.PASTEL_RED} />
      </G>
    </>
  ),
});
