import { type PropsWithChildren, type Ref } from 'react';
import { type ScrollView, type ScrollViewProps } from 'react-native';

export interface FormScrollProps
  extends PropsWithChildren, Pick<ScrollViewProps, 'onContentSizeChange' | 'onScroll'> {
  ref?: Ref<ScrollView>;
  /** Height of what covers the lower edge. */
  covered: number;
}
