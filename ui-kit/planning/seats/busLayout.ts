import { named } from '../../enums/named';

/** What can stand in the lane of a bus. */
export const BUS_LAYOUT_ITEM_TYPE = named(
  'SEAT',
  'VERTICAL_SLEEPER',
  'HORIZONTAL_SLEEPER',
  'NO_SEAT',
  'EMPTY_SPACE',
);
