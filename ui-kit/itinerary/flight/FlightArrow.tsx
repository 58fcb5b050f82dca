import { Aeroplane } from '../../icons/travel';
import { Color } from '../../theme/color';

/** An aeroplane that points from the departure to the arrival. */
export const FlightArrow = ({ size = 18 }: { size?: number }) => (
  <Aeroplane
    width={size}
    height={size}
    fill={Color.LIGHT_BLUEY_GREY}
    style={{ transform: [{ rotate: '90deg' }] }}
  />
);
