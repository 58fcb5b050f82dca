import { type ImageProps, type ImageSource } from 'expo-image';
import { type ReactElement, type Ref } from 'react';
import {
  type ImageRequireSource,
  type ImageStyle,
  type NativeScrollEvent,
  type StyleProp,
} from 'react-native';

type RemotePicture = Omit<ImageSource, 'uri'> & { uri?: string | null };

export interface Size {
  width: number;
  height: number;
}

export interface FImageProps extends Pick<ImageProps, 'testID' | 'style' | 'accessibilityLabel'> {
  source?: RemotePicture | ImageRequireSource | null;
  /** Stands in the place of the picture until that has loaded, and for good if it fails. */
  defaultSource?: ImageRequireSource;
  /** Size of the place where `style` gives none. */
  width?: number;
  height?: number;
  /** Fills the place, which can cut the picture off, or shows the whole picture in it. */
  resizeMode?: 'cover' | 'contain';
  /** Draws a picture of the app in this one colour. */
  tintColor?: string;
  /** Browsers fetch a picture when it comes near the view, unless it is wanted at once. */
  loading?: 'eager' | 'lazy';
}

export interface RenderHotelImageProps {
  item: string;
  greyedOut?: boolean;
  placeHolderImage?: FImageProps['defaultSource'];
  style?: StyleProp<ImageStyle>;
  onPress?: () => void;
  /** Name for screen readers. */
  label?: string;
}

export interface PressedPictureProps extends Pick<RenderHotelImageProps, 'label' | 'onPress'> {
  children: ReactElement;
}

export interface GreyFilterProps {
  greyedOut?: boolean;
  children: ReactElement;
}

export interface PictureStripProps {
  ref: Ref<PictureStripHandle>;
  /** Name for screen readers. */
  label: string;
  pictures: string[];
  /** Size of a picture, its gap included. */
  pictureStyle?: StyleProp<ImageStyle>;
  /** The strip comes to rest at multiples of this width. */
  interval: number;
  /** Expected size of the strip. */
  size?: Size;
  drawPicture: (picture: string, index: number) => ReactElement;
  onFlingEnd: (event: NativeScrollEvent) => void;
  testID?: string;
}

export interface PictureStripHandle {
  /** Back to the first picture at once. */
  restart(): void;
}
