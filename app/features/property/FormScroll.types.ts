import { type PropsWithChildren, type Ref } from 'react';
import { type ScrollView, type ScrollViewProps } from 'react-native';

export interface FormScrollProps
  extends PropsWithChildren, Pick<ScrollViewProps, 'onContentSizeChange' | 'onScroll'> {
  ref?: Ref<ScrollView>;
  /** Height of the footer that covers the lower edge of the page. */
  covered: number;
}
