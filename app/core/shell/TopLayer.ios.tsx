import { StyleSheet, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import { type TopLayerProps } from './topLayer.types';

/**
 * Covers everything while it is mounted, even open dialogs. It is not a `Modal`, because iOS opens
 * only one `Modal` at a time.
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
