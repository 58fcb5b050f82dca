import { type ReactElement, type Ref } from 'react';
import { type ImageStyle, type NativeScrollEvent, type StyleProp } from 'react-native';

export interface GreyFilterProps {
  greyedOut?: boolean;
  children: ReactElement;
}

export interface PictureStripProps {
  ref: Ref<PictureStripHandle>;
  pictures: string[];
  /** Size of a picture, its gap included. */
  pictureStyle?: StyleProp<ImageStyle>;
  /** The strip comes to rest at multiples of this width. */
  interval: number;
  /** Expected size of the strip. */
  size?: { width: number; height: number };
  drawPicture: (picture: string, index: number) => ReactElement;
  onFlingEnd: (event: NativeScrollEvent) => void;
  testID?: string;
}

export interface PictureStripHandle {
  /** Back to the first picture at once. */
  restart(): void;
}
