/*
 * Draws the icon for a type of sub-trip at one fixed size and colour.
 */
import { type SUB_TRIP_TYPE } from '../enums/internal';
import { Icons } from '../icons';
import { Color } from '../theme/color';

const badges: Record<keyof typeof SUB_TRIP_TYPE, typeof Icons.Bus> = {
  BUS: Icons.Bus,
  TRAIN: Icons.Train,
  CAB: Icons.Cab,
  HOTEL: Icons.Hotel,
  FLIGHT: Icons.Flight,
};

export function getSubTripIcon(type: string) {
  // The cast admits unknown strings, which find no icon and give undefined.
  const Badge = (badges as Partial<Record<string, typeof Icons.Bus>>)[type];
  return Badge && <Badge width={24} height={24} fill={Color.DARK_SLATE_BLUE_TWO} />;
}
