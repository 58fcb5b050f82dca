import { FTouchableOpacity } from '../button/FTouchableOpacity';
import { tID } from '../utils/testId';
import { FImage } from './FImage';
import { GreyFilter } from './GreyFilter';
import { type RenderHotelImageProps } from './types';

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
      <FTouchableOpacity
        onPress={onPress}
        accessibilityRole="image"
        accessibilityLabel={label}
        // The strip around it is one stop for the keyboard, however many pictures it holds.
        focusable={false}
      >
        <FImage
          source={{ uri: item }}
          defaultSource={placeHolderImage}
          style={style}
          // The strip draws only what comes next; a browser would wait until it shows.
          loading="eager"
          testID={tID('image-hotelImageGallery')}
        />
      </FTouchableOpacity>
    </GreyFilter>
  );
}
