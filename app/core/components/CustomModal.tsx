import { type ModalProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Color } from '#/lib/theme/color';
import { AppModal } from './AppModal';
import { Backdrop } from './Backdrop';
import { PartBoundary } from './PartBoundary';

interface CustomModalProps extends Omit<ModalProps, 'onRequestClose' | 'style'> {
  visible: boolean;
  setVisible: (visible: boolean) => void;
  /** Name for screen readers, if the dialog has no heading. */
  name?: string;
  /**
   * If true, the back button and a press beside the dialog do not close it. Only its content can.
   */
  disableBackdrop?: boolean;
  /** Style of the container that fills the screen. */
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
