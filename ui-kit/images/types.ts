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
  /** Shown until the picture has loaded. It stays visible if the picture cannot load. */
  defaultSource?: ImageRequireSource;
  /** Size of the picture, if `style` has none. */
  width?: number;
  height?: number;
  /** "cover" fills the area and may cut the picture off; "contain" shows the whole picture. */
  resizeMode?: 'cover' | 'contain';
  /** Draws one of the app's own pictures in this single colour. */
  tintColor?: string;
  /** For browsers: "lazy" loads the picture only when it is almost in view. */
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
  /** Style with the size of a picture, including its gap. */
  pictureStyle?: StyleProp<ImageStyle>;
  /** Distance between the positions at which scrolling can stop. */
  interval: number;
  /** Expected size of the strip. */
  size?: Size;
  drawPicture: (picture: string, index: number) => ReactElement;
  onFlingEnd: (event: NativeScrollEvent) => void;
  testID?: string;
}

export interface PictureStripHandle {
  /** Returns to the first picture, without an animation. */
  restart(): void;
}
