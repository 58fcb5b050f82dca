/**
 * Browsers need no special components, because their normal lists also scroll inside a sheet that
 * the user can drag.
 */
export { FlatList as SheetList, ScrollView as SheetScrollView } from 'react-native';
