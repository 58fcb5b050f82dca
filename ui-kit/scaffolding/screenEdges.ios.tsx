import { StyleSheet, View } from 'react-native';
import { Color } from '../theme/color';
import { type ScreenEdgesProps } from './types';

/** Colour of the page. On iOS the status bar is transparent and shows this colour, too. */
export const pageColor = Color.TWILIGHT_BLUE;

/** A white background for the home indicator. */
export function ScreenEdges({ bottom }: ScreenEdgesProps) {
  return <View style={[styles.homeIndicator, { height: bottom }]} />;
}

const styles = StyleSheet.create({
  homeIndicator: { backgroundColor: Color.WHITE, zIndex: -1 },
});
