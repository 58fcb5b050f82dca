import { tID } from '../utils/testId';
import { FImage } from './FImage';
import { GreyFilter } from './GreyFilter';
import { type RenderHotelImageProps } from './types';

/**
 * A press is a plain click here: the strip around the pictures is the one stop for the keyboard, and
 * lists draw too many pictures for a control each.
 */
export function RenderHotelImage({
  item,
  greyedOut,
  placeHolderImage,
  style,
  onPress,
  label,
}: RenderHotelImageProps) {
  return (
    <GreyFilter greyedOut={greyedOut}>
      <div onClick={onPress} style={pressable}>
        <FImage
          source={{ uri: item }}
          defaultSource={placeHolderImage}
          accessibilityLabel={label}
          style={style}
          // The strip draws only what comes next; a browser would wait until it shows.
          loading="eager"
          testID={tID('image-hotelImageGallery')}
        />
      </div>
    </GreyFilter>
  );
}

const pressable = { cursor: 'pointer' };
