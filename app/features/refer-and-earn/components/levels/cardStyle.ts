import { StyleSheet } from 'react-native';
import { Color, DP } from '#/core/constants';

/** Styles that all open cards of levels share. */
export const card = StyleSheet.create({
  frame: {
    minHeight: DP._158,
    marginTop: DP._15,
    borderWidth: 1,
    borderRadius: DP._8,
    borderColor: Color.GREY_D3,
    backgroundColor: Color.WHITE,
  },
  header: { position: 'absolute', top: -DP._15, left: -DP._5, zIndex: 1 },
  name: { fontSize: DP._16 },
  small: { fontSize: DP._12, color: Color.GREY_62 },
  link: { fontSize: DP._12, color: Color.DODGER_BLUE },
});
