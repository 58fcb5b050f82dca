import { StyleSheet, View } from 'react-native';
import { Color } from '../theme/color';
import { type ScreenEdgesProps } from './types';

export const pageColor = Color.WHITE;

/**
 * On Android the page is behind a transparent status bar, so this view gives the bar its colour.
 * The navigation bar at the bottom needs nothing here: the app's root view already avoids it.
 */
export function ScreenEdges({ top, barColor }: ScreenEdgesProps) {
  return <View style={[styles.statusBar, { height: top, backgroundColor: barColor }]} />;
}

const styles = StyleSheet.create({
  statusBar: { position: 'absolute', top: 0, left: 0, right: 0 },
});
