import { StyleSheet, View } from 'react-native';
import { Color } from '../theme/color';
import { type ScreenEdgesProps } from './types';

export const pageColor = Color.WHITE;

/**
 * On Android the status bar is transparent and in front of the page. This view gives the status bar
 * its colour. The navigation bar at the bottom needs no view, because the app's root view already
 * avoids it.
 */
export function ScreenEdges({ top, barColor }: ScreenEdgesProps) {
  return <View style={[styles.statusBar, { height: top, backgroundColor: barColor }]} />;
}

const styles = StyleSheet.create({
  statusBar: { position: 'absolute', top: 0, left: 0, right: 0 },
});
