import { StyleSheet } from 'react-native';
import { Color, DP } from '#/core/constants';

export const sheetStyles = StyleSheet.create({
  title: { marginBottom: DP._12, fontSize: DP._16, color: Color.DARK_BLUE_GREY },
  /** The content can scroll, because the sheet itself moves only by its handle. */
  body: { flexGrow: 0, flexShrink: 1 },
});
