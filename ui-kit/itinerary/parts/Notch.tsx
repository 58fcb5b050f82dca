import { StyleSheet, View } from 'react-native';
import { Color } from '../../theme/color';

/** A small mark at the left edge of a card, which shows where a section starts. */
export const Notch = () => <View style={styles.notch} />;

const styles = StyleSheet.create({
  notch: {
    width: 4,
    height: 21,
    borderTopRightRadius: 4,
    borderBottomRightRadius: 4,
    backgroundColor: Color.TWILIGHT_BLUE,
  },
});
