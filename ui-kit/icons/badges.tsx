/*
 * Draws round badges from a small set of path data. `transportBadge` puts a glyph on a white disc
 * and picks the colours at render time from `disabled`, while `itineraryBadge` fixes size and
 * colours when the component is created. Both take the same glyphs, which count in a box of 24
 * units, so a change to one path shows in both kinds.
 */
import { Path, Rect } from 'react-native-svg';
import { Color } from '../theme/color';
import { icon } from './icon';
import { AEROPLANE } from './travel';

interface Glyph {
  shape: string;
  /**
   * Path of the windows and lights. In a `transportBadge` they are holes. In an `itineraryBadge`
   * they are white.
   */
  details?: string;
  transform?: string;
}

/**
 * The rightmost step works first: the 24-unit drawing shrinks to 14.4, moves by (24 - 14.4) / 2 =
 * 4.8 to the centre, and then turns by 45 degrees around that centre.
 */
const AEROPLANE_GLYPH = {
  shape: AEROPLANE,
  transform: 'rotate(45 12 12) translate(4.8 4.8) scale(0.6)',
};
const BED = {
  shape:
    'M6.3 8.55a.65 .65 0 0 1 .65-.65h.1a.65 .65 0 0 1 .65 .65v4.15h3.5v-2.8a.6 .6 0 0 1 .6-.6h3.5a2.4 2.4 0 0 1 2.4 2.4v4.25a.65 .65 0 0 1-.65 .65h-.1a.65 .65 0 0 1-.65-.65v-1.05h-8.6v1.05a.65 .65 0 0 1-.65 .65h-.1a.65 .65 0 0 1-.65-.65zM9.45 9.45a1.35 1.35 0 1 1 0 2.7 1.35 1.35 0 0 1 0-2.7Z',
};
const BUS = {
  shape:
    'M7 8.1a1.6 1.6 0 0 1 1.6-1.6h6.8a1.6 1.6 0 0 1 1.6 1.6v6.3a1.6 1.6 0 0 1-1.6 1.6h-6.8a1.6 1.6 0 0 1-1.6-1.6zM8.2 16h2v.9a.7 .7 0 0 1-.7 .7h-.6a.7 .7 0 0 1-.7-.7zM13.8 16h2v.9a.7 .7 0 0 1-.7 .7h-.6a.7 .7 0 0 1-.7-.7z',
  details:
    'M8.4 8.8a.5 .5 0 0 1 .5-.5h6.2a.5 .5 0 0 1 .5 .5v2.7a.5 .5 0 0 1-.5 .5h-6.2a.5 .5 0 0 1-.5-.5zM9.25 12.9a.75 .75 0 1 1 0 1.5 .75 .75 0 0 1 0-1.5ZM14.75 12.9a.75 .75 0 1 1 0 1.5 .75 .75 0 0 1 0-1.5Z',
};
const TRAIN = {
  shape:
    'M7.3 9.5a3.2 3.2 0 0 1 3.2-3.2h3a3.2 3.2 0 0 1 3.2 3.2v4a1.8 1.8 0 0 1-1.8 1.8h-5.8a1.8 1.8 0 0 1-1.8-1.8zM9.24 15.97a.2 .2 0 0 1 .16-.07h1.11a.2 .2 0 0 1 .16 .32l-1.18 1.65a.3 .3 0 0 1-.24 .13h-1.02a.3 .3 0 0 1-.23-.49zM13.33 16.22a.2 .2 0 0 1 .16-.32h1.11a.2 .2 0 0 1 .16 .07l1.24 1.54a.3 .3 0 0 1-.23 .49h-1.02a.3 .3 0 0 1-.24-.13z',
  details:
    'M8.7 9.3a.7 .7 0 0 1 .7-.7h5.2a.7 .7 0 0 1 .7 .7v1.8a.5 .5 0 0 1-.5 .5h-5.6a.5 .5 0 0 1-.5-.5zM12 12.6a.85 .85 0 1 1 0 1.7 .85 .85 0 0 1 0-1.7Z',
};
const CAR = {
  shape:
    'M8.74 8.51a1 1 0 0 1 .92-.61h4.68a1 1 0 0 1 .92 .61l1.1 2.59a.4 .4 0 0 0 .12 .16l.51 .4a.8 .8 0 0 1 .31 .63v4.01a.6 .6 0 0 1-.6 .6h-.6a.6 .6 0 0 1-.6-.6v-.6h-7v.6a.6 .6 0 0 1-.6 .6h-.6a.6 .6 0 0 1-.6-.6v-4.01a.8 .8 0 0 1 .31-.63l.51-.4a.4 .4 0 0 0 .12-.16z',
  details:
    'M9.72 9.39a.3 .3 0 0 1 .28-.19h4a.3 .3 0 0 1 .28 .19l.65 1.6a.3 .3 0 0 1-.28 .41h-5.3a.3 .3 0 0 1-.28-.41zM9.25 12.9a.75 .75 0 1 1 0 1.5 .75 .75 0 0 1 0-1.5ZM14.75 12.9a.75 .75 0 1 1 0 1.5 .75 .75 0 0 1 0-1.5Z',
};

/**
 * The key `disabled` must stay in `own` even with the value undefined, because `icon` tests `name
 * in own`; without it the prop would go to the `Svg` element. Shape and details form one path, and
 * the even-odd rule turns the details into holes.
 */
const transportBadge = ({ shape, details = '', transform }: Glyph) =>
  icon({
    own: { disabled: undefined },
    // A truthy value counts as disabled: 'yes' gives grey, 0 keeps the normal colours.
    draw: ({ disabled }) => (
      <>
        <Rect
          x={2.4}
          y={2.4}
          width={19.2}
          height={19.2}
          rx={9.6}
          fill={Color.WHITE}
          stroke={disabled ? Color.GREY_5 : Color.DODGER_BLUE}
        />
        <Path
          fill={disabled ? Color.GREY_5 : Color.TWILIGHT_BLUE}
          fillRule="evenodd"
          d={shape + details}
          transform={transform}
        />
      </>
    ),
  });

export const Hotel = transportBadge(BED);
export const Flight = transportBadge(AEROPLANE_GLYPH);
export const Train = transportBadge(TRAIN);
export const Cab = transportBadge(CAR);
export const Bus = transportBadge(BUS);

const NORMAL = { halo: Color.DIAMOND, ring: Color.DODGER_BLUE, glyph: Color.TWILIGHT_BLUE };
const GREYED = { halo: Color.HAWKES_BLUE, ring: Color.GREY_5, glyph: Color.GREY_5 };

/**
 * Declares no `own` props, so `disabled` does not change the colours here; the grey look is a
 * component of its own.
 */
const itineraryBadge = (
  size: 24 | 30,
  { shape, details, transform = '' }: Glyph,
  look: typeof NORMAL | typeof GREYED = NORMAL,
) =>
  icon({
    width: size,
    height: size,
    // A size of 30 gives a halo of radius 15 and, inset by 3, a ring of width 24 and radius 12.
    draw: () => {
      // The scale is written first and so works last: the glyph's own transform still counts in 24
      // units, and the result then grows by 30 / 24 = 1.25. The default '' keeps the word
      // undefined out of this string.
      const scaled = `scale(${size / 24}) ${transform}`;
      return (
        <>
          <Rect width={size} height={size} rx={size / 2} fill={look.halo} />
          <Rect
            x={size * 0.1}
            y={size * 0.1}
            width={size * 0.8}
            height={size * 0.8}
            rx={size * 0.4}
            fill={Color.WHITE}
            stroke={look.ring}
          />
          <Path fill={look.glyph} d={shape} transform={scaled} />
          {details && <Path fill={Color.WHITE} d={details} transform={scaled} />}
        </>
      );
    },
  });

export const FlightItinerary = itineraryBadge(24, AEROPLANE_GLYPH);
export const BusItinerary = itineraryBadge(30, BUS);
export const TrainItinerary = itineraryBadge(30, TRAIN);
export const CabItinerary = itineraryBadge(30, CAR);
export const HotelItinerary = itineraryBadge(24, BED);
export const FlightItineraryGreyed = itineraryBadge(24, AEROPLANE_GLYPH, GREYED);
export const BusItineraryGreyed = itineraryBadge(30, BUS, GREYED);
export const TrainItineraryGreyed = itineraryBadge(30, TRAIN, GREYED);
export const CabItineraryGreyed = itineraryBadge(30, CAR, GREYED);
export const HotelItineraryGreyed = itineraryBadge(24, BED, GREYED);
