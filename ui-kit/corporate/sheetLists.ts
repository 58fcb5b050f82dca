import { type ComponentType, type ReactElement, type Ref } from 'react';
import {
  type FlatList as PlainList,
  type FlatListProps,
  type ScrollView as PlainScrollView,
  type ScrollViewProps,
} from 'react-native';
import { FlatList, ScrollView } from 'react-native-gesture-handler';

/*
 * A list and a scroll view that still scroll inside a sheet that can be dragged. They work without
 * a sheet, but not without a `GestureHandlerRootView` around them.
 */

type SheetScrollViewProps = ScrollViewProps & { ref?: Ref<PlainScrollView> };

// The library's type for browsers lacks the methods of the ref.
export const SheetScrollView = ScrollView as ComponentType<SheetScrollViewProps>;

type SheetListProps<Item> = FlatListProps<Item> & { ref?: Ref<PlainList<Item>> };

// The library's type loses the type of the items.
export const SheetList = FlatList as <Item>(props: SheetListProps<Item>) => ReactElement | null;
