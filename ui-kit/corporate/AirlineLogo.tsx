import { type ColorValue } from 'react-native';
import { FImage } from '../images/FImage';
import { GreyFilter } from '../images/GreyFilter';
import { useGreyed } from './greyed';

const placeholder = require('../assets/images/flight_placeholder.svg');

interface AirlineLogoProps {
  /** Address of the picture of the aeroplane's tail, which is drawn square. */
  tail?: string | null;
  /** Address of the round logo, for airlines without a tail picture. */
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
