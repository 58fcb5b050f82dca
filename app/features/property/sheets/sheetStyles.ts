import { StyleSheet } from 'react-native';
import { Color, DP } from '#/core/constants';

export const sheetStyles = StyleSheet.create({
  title: { marginBottom: DP._12, fontSize: DP._16, color: Color.DARK_BLUE_GREY },
  /** It scrolls by itself: the sheet moves by its handle alone. */
  body: { flexGrow: 0, flexShrink: 1 },
});
