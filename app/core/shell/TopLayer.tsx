import { Modal, StyleSheet, View } from 'react-native';
import { type TopLayerProps } from './topLayer.types';

/** Lies above everything while it is mounted, open dialogs included. Only its content ends it. */
export function TopLayer({ name, children }: TopLayerProps) {
  return (
    <Modal transparent animationType="fade" onRequestClose={() => {}}>
      <View accessibilityLabel={name} style={styles.screen}>
        {children}
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
