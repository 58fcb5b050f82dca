import { StyleSheet, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import { type TopLayerProps } from './topLayer.types';

/**
 * Lies above everything while it is mounted, open dialogs included. Only its content ends it.
 * iOS opens no second dialog beside an open one, so this is none.
 */
export function TopLayer({ name, children }: TopLayerProps) {
  return (
    <FullWindowOverlay>
      <View accessibilityLabel={name} accessibilityViewIsModal style={StyleSheet.absoluteFill}>
        {children}
      </View>
    </FullWindowOverlay>
  );
}
