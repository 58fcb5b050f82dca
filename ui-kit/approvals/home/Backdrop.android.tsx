import { StyleSheet, View } from 'react-native';
import { Color } from '../../theme/color';

/** Android only blurs what its owner has set apart for it, so a veil does here. */
export const Backdrop = () => <View style={[StyleSheet.absoluteFill, styles.veil]} />;

const styles = StyleSheet.create({ veil: { backgroundColor: Color.WHITE_08 } });
