import { StyleSheet, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import { type TopLayerProps } from './topLayer.types';

/**
 * Lies above everything while it is mounted, open dialogs included.
 * iOS opens no second dialog beside an open one, so this is none.
 */
export function TopLayer({ name, onRequestClose, children }: TopLayerProps) {
  return (
    <FullWindowOverlay>
      <View
        accessibilityLabel={name}
        accessibilityViewIsModal
        onAccessibilityEscape={onRequestClose}
        style={StyleSheet.absoluteFill}
      >
        {children}
      </View>
    </FullWindowOverlay>
  );
}
