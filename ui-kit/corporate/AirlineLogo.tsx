import { type ColorValue } from 'react-native';
import { FImage } from '../images/FImage';
import { GreyFilter } from '../images/GreyFilter';
import { useGreyed } from './greyed';

const placeholder = require('../assets/images/flight_placeholder.svg');

interface AirlineLogoProps {
  /** URL of a picture of the aeroplane's tail. It is shown as a square. */
  tail?: string | null;
  /** URL of the round logo, for airlines without a picture of the tail. */
  icon?: string | null;
  size?: number;
  ring?: ColorValue;
}

export function AirlineLogo({ tail, icon, size = 32, ring }: AirlineLogoProps) {
  const greyedOut = useGreyed();
  return (
    <GreyFilter greyedOut={greyedOut}>
      <FImage
        source={{ uri: tail ?? icon }}
        defaultSource={placeholder}
        style={[
          { width: size, height: size, borderRadius: tail ? 0 : size / 2 },
          ring ? { borderWidth: 1, borderColor: ring } : null,
        ]}
      />
    </GreyFilter>
  );
}
