import { StyleSheet, View } from 'react-native';
import { Color } from '../theme/color';
import { type ScreenEdgesProps } from './types';

export const pageColor = Color.WHITE;

/**
 * On Android the page is behind a transparent status bar, so we render the colour of the bar. The
 * whole app already keeps clear of the navigation bar at the bottom.
 */
export function ScreenEdges({ top, barColor }: ScreenEdgesProps) {
  return <View style={[styles.statusBar, { height: top, backgroundColor: barColor }]} />;
}

const styles = StyleSheet.create({
  statusBar: { position: 'absolute', top: 0, left: 0, right: 0 },
});
