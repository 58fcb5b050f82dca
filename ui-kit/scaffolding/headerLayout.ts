import { StyleSheet } from 'react-native';

export const headerLayout = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', padding: 16 },
  titleBlock: { flex: 1, marginLeft: 16 },
  title: { fontSize: 16 },
});
