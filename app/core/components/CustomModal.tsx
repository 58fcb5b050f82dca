import { type ModalProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Color } from '#/lib/theme/color';
import { AppModal } from './AppModal';
import { Backdrop } from './Backdrop';
import { PartBoundary } from './PartBoundary';

interface CustomModalProps extends Omit<ModalProps, 'onRequestClose' | 'style'> {
  visible: boolean;
  setVisible: (visible: boolean) => void;
  /** For screen readers, where no heading says what the dialog is for. */
  name?: string;
  /** Leaves the way out to the content. */
  disableBackdrop?: boolean;
  /** Of the container that fills the screen. */
  style?: StyleProp<ViewStyle>;
}

export function CustomModal({
  setVisible,
  disableBackdrop = false,
  style,
  children,
  ...modal
}: CustomModalProps) {
  const close = () => {
    if (!disableBackdrop) setVisible(false);
  };
  return (
    <AppModal {...modal} onRequestClose={close}>
      <View style={[styles.screen, style]}>
        {disableBackdrop ? (
          <View style={styles.backdrop} />
        ) : (
          <Backdrop onPress={close} style={styles.backdrop} />
        )}
        <PartBoundary>{children}</PartBoundary>
      </View>
    </AppModal>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: Color.BLACK },
});
