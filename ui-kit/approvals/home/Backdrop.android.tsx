import { StyleSheet, View } from 'react-native';
import { Color } from '../../theme/color';

/**
 * A translucent layer without blur, because on Android `BlurView` can only blur a `BlurTargetView`.
 */
export const Backdrop = () => <View style={[StyleSheet.absoluteFill, styles.veil]} />;

const styles = StyleSheet.create({ veil: { backgroundColor: Color.WHITE_08 } });
