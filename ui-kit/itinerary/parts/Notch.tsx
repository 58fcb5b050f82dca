import { StyleSheet, View } from 'react-native';
import { Color } from '../../theme/color';

/** Marks the start of a section at the left edge of its card. */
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
