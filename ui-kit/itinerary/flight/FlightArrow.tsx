import { Aeroplane } from '../../icons/travel';
import { Color } from '../../theme/color';

/** Flies from the departure to the arrival. */
export const FlightArrow = () => (
  <Aeroplane
    width={18}
    height={18}
    fill={Color.LIGHT_BLUEY_GREY}
    style={{ transform: [{ rotate: '90deg' }] }}
  />
);
