/** Browsers scroll what is under the finger, even inside a sheet that can be dragged. */
export { FlatList as SheetList, ScrollView as SheetScrollView } from 'react-native';
