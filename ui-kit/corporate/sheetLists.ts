import { type ComponentType, type ReactElement, type Ref } from 'react';
import {
  type FlatList as PlainList,
  type FlatListProps,
  type ScrollView as PlainScrollView,
  type ScrollViewProps,
} from 'react-native';
import { FlatList, ScrollView } from 'react-native-gesture-handler';

/*
 * A list and a scroll view for sheets that the user can drag. Normal lists would not scroll there.
 * Both components also work outside a sheet, but they always need a `GestureHandlerRootView` around
 * them.
 */

type SheetScrollViewProps = ScrollViewProps & { ref?: Ref<PlainScrollView> };

// The cast adds the methods of the ref, because the library's type for browsers lacks them.
export const SheetScrollView = ScrollView as ComponentType<SheetScrollViewProps>;

type SheetListProps<Item> = FlatListProps<Item> & { ref?: Ref<PlainList<Item>> };

// The cast keeps the type of the items, because the library's own type loses it.
export const SheetList = FlatList as <Item>(props: SheetListProps<Item>) => ReactElement | null;
