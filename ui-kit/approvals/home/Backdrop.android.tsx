import { StyleSheet, View } from 'react-native';
import { Color } from '../../theme/color';

/** A translucent layer, because on Android `BlurView` only blurs a `BlurTargetView`. */
export const Backdrop = () => <View style={[StyleSheet.absoluteFill, styles.veil]} />;

const styles = StyleSheet.create({ veil: { backgroundColor: Color.WHITE_08 } });
