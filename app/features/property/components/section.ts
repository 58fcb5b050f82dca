import { StyleSheet } from 'react-native';
import { Color, DP } from '#/core/constants';

/** Styles that the sections of the page share. */
export const section = StyleSheet.create({
  card: { marginTop: DP._8, padding: DP._16, backgroundColor: Color.WHITE },
  heading: { fontSize: DP._16, color: Color.DARK_BLUE_GREY },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
