import { DP } from '#/core/constants';

const WINDOW_WIDTH = DP.match_width;
const WINDOW_HEIGHT = DP.match_height;
const LATITUDE_DELTA = 0.003;

export const MapConstants = {
  WINDOW_WIDTH,
  WINDOW_HEIGHT,
  LATITUDE_DELTA,
  LONGITUDE_DELTA: (LATITUDE_DELTA * WINDOW_WIDTH) / WINDOW_HEIGHT,
  BOTTOM_SHEET_HEIGHT_RATIO: 0.45,
  /** How much of the panel of places stays visible while a route is shown. */
  HIDDEN_BOTTOM_SHEET_HEIGHT: 55,
  HIDDEN_HEADER_POSITION: 110,
  HIDDEN_DIRECTION_BTN_POSITION: 150,
  PROVIDER_LOGO_BOTTOM_POSITION: 52,
  PROVIDER_LOGO_MARGIN_BOTTOM: 12,
  /** The smallest zoom while no route is shown, so that the guest cannot zoom out of the city. */
  MIN_ZOOM: 11,
  MAX_ZOOM: 18,
  /** The closest zoom that maps offer. */
  CLOSEST_ZOOM: 21,
};

export const PLACES_HEIGHT = WINDOW_HEIGHT * MapConstants.BOTTOM_SHEET_HEIGHT_RATIO;
