import { ToastHost } from '@tarvilo/base';
import { useState } from 'react';
import { Modal, type ModalProps } from 'react-native';
import { initialWindowMetrics, SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { DialogName } from './DialogName';
import { useBackControl } from './useBackControl';

interface AppModalProps extends Omit<ModalProps, 'onRequestClose'> {
  /** For screen readers, where no heading says what the dialog is for. */
  name?: string;
  onRequestClose?: () => void;
}

/** The window of a dialog reaches below the phone's own bars, unlike the app's. */
export const windowInsets = initialWindowMetrics?.insets ?? {
  top: 0,
  right: 0,
  bottom: 0,
  left: 0,
};

/**
 * The window of every dialog. Browsers stack windows in the order in which they were mounted, so
 * each opening mounts a new one: what was opened last lies on top.
 */
export function AppModal({
  visible = true,
  name,
  onRequestClose,
  children,
  ...modal
}: AppModalProps) {
  const [last, setLast] = useState({ visible, openings: 0 });
  if (visible !== last.visible) {
    setLast({ visible, openings: last.openings + (visible ? 1 : 0) });
  }
  useBackControl(() => onRequestClose?.(), visible);
  return (
    <Modal key={last.openings} visible={visible} onRequestClose={onRequestClose} {...modal}>
      <DialogName name={name} />
      {children}
      {/* Messages of the screens below would lie behind this window. */}
      <SafeAreaInsetsContext value={windowInsets}>
        <ToastHost position="top" />
      </SafeAreaInsetsContext>
    </Modal>
  );
}
