import { named } from '../../enums/named';

/** The kinds of places in a lane of a bus. */
export const BUS_LAYOUT_ITEM_TYPE = named(
  'SEAT',
  'VERTICAL_SLEEPER',
  'HORIZONTAL_SLEEPER',
  'NO_SEAT',
  'EMPTY_SPACE',
);
