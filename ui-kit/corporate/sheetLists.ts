import { type ComponentType, type ReactElement, type Ref } from 'react';
import {
  type FlatList as PlainList,
  type FlatListProps,
  type ScrollView as PlainScrollView,
  type ScrollViewProps,
} from 'react-native';
import { FlatList, ScrollView } from 'react-native-gesture-handler';

/*
 * A list and a scroll view that scroll inside a sheet which can itself be dragged. They need a
 * `GestureHandlerRootView` around them, not a sheet.
 */

type SheetScrollViewProps = ScrollViewProps & { ref?: Ref<PlainScrollView> };

// For the browser the library's own type forgets what the handle can do.
export const SheetScrollView = ScrollView as ComponentType<SheetScrollViewProps>;

type SheetListProps<Item> = FlatListProps<Item> & { ref?: Ref<PlainList<Item>> };

// The library's own type forgets of what the entries are.
export const SheetList = FlatList as <Item>(props: SheetListProps<Item>) => ReactElement | null;
