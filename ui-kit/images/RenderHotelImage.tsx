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
          // `PictureStrip` renders only the pictures that come next, so the browser must load them
          // at once. With "lazy" it would wait until they are visible.
          loading="eager"
          testID={tID('image-hotelImageGallery')}
        />
      </PressedPicture>
    </GreyFilter>
  );
}
