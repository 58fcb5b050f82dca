import { type ComponentProps } from 'react';
import { type ImageStyle, type StyleProp } from 'react-native';
import { FTouchableOpacity } from '../button/FTouchableOpacity';
import { tID } from '../utils/testId';
import { FImage } from './FImage';
import { GreyFilter } from './GreyFilter';
import { type FImageProps } from './types';

export interface RenderHotelImageProps {
  item: string;
  greyedOut?: boolean;
  placeHolderImage?: FImageProps['defaultSource'];
  style?: StyleProp<ImageStyle>;
  onPress?: ComponentProps<typeof FTouchableOpacity>['onPress'];
  /** Name for screen readers. */
  label?: string;
}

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
