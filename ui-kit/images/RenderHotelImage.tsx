import { tID } from '../utils/testId';
import { FImage } from './FImage';
import { GreyFilter } from './GreyFilter';
import { PressedPicture } from './PressedPicture';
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
      <PressedPicture label={label} onPress={onPress}>
        <FImage
          source={{ uri: item }}
          defaultSource={placeHolderImage}
          style={style}
          // The strip draws only what comes next; a browser would wait until it shows.
          loading="eager"
          testID={tID('image-hotelImageGallery')}
        />
      </PressedPicture>
    </GreyFilter>
  );
}
