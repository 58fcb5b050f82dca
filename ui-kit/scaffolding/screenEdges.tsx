import { StyleSheet, View } from 'react-native';
import { Color } from '../theme/color';
import { type ScreenEdgesProps } from './types';

export const pageColor = Color.WHITE;

/**
 * Android draws the page under a transparent status bar, so the bar's colour is ours to draw. The
 * navigation bar at the bottom is kept clear once for the whole app.
 */
export function ScreenEdges({ top, barColor }: ScreenEdgesProps) {
  return <View style={[styles.statusBar, { height: top, backgroundColor: barColor }]} />;
}

const styles = StyleSheet.create({
  statusBar: { position: 'absolute', top: 0, left: 0, right: 0 },
});
