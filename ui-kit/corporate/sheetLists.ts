import { type ReactElement, type Ref } from 'react';
import { type FlatList as PlainList, type FlatListProps } from 'react-native';
import { FlatList } from 'react-native-gesture-handler';

/**
 * A list and a scroll view that scroll inside a sheet which can itself be dragged. They need a
 * `GestureHandlerRootView` around them, not a sheet.
 */
export { ScrollView as SheetScrollView } from 'react-native-gesture-handler';

type SheetListProps<Item> = FlatListProps<Item> & { ref?: Ref<PlainList<Item>> };

// The library's own type forgets of what the entries are.
export const SheetList = FlatList as <Item>(props: SheetListProps<Item>) => ReactElement | null;
