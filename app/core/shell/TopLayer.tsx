import { Modal, StyleSheet, View } from 'react-native';
import { type TopLayerProps } from './topLayer.types';

/** Covers everything while it is mounted, even open dialogs. */
export function TopLayer({ name, onRequestClose = () => {}, children }: TopLayerProps) {
  return (
    <Modal transparent animationType="fade" onRequestClose={onRequestClose}>
      <View accessibilityLabel={name} style={styles.screen}>
        {children}
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
