/*
 * Gives the normal and the sold-out card the same white, rounded, shadowed box.
 */
import { StyleSheet } from 'react-native';
import { Color } from '../../theme/color';
import { shadowObj } from '../../utils';

export const { cardBox } = StyleSheet.create({
  cardBox: {
    ...shadowObj,
    marginBottom: 14,
    borderRadius: 4,
    backgroundColor: Color.WHITE,
  },
});
