import { StyleSheet, View } from 'react-native';
import { Color } from '../theme/color';
import { type ScreenEdgesProps } from './types';

/** The status bar shows the page behind it. */
export const pageColor = Color.TWILIGHT_BLUE;

/** A white ground for the home indicator. */
export function ScreenEdges({ bottom }: ScreenEdgesProps) {
  return <View style={[styles.homeIndicator, { height: bottom }]} />;
}

const styles = StyleSheet.create({
  homeIndicator: { backgroundColor: Color.WHITE, zIndex: -1 },
});
