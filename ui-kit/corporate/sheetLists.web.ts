/** Browsers scroll what lies under the finger, also inside a sheet that can be dragged. */
export { FlatList as SheetList, ScrollView as SheetScrollView } from 'react-native';
