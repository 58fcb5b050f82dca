import { useState } from 'react';
import { Modal, type ModalProps } from 'react-native';
import { DialogName } from './DialogName';

interface AppModalProps extends ModalProps {
  /** For screen readers, where no heading says what the dialog is for. */
  name?: string;
}

/**
 * The window of every dialog. Browsers stack windows in the order in which they were mounted, so
 * each opening mounts a new one: what was opened last lies on top.
 */
export function AppModal({ visible = true, name, children, ...modal }: AppModalProps) {
  const [last, setLast] = useState({ visible, openings: 0 });
  if (visible !== last.visible) {
    setLast({ visible, openings: last.openings + (visible ? 1 : 0) });
  }
  return (
    <Modal key={last.openings} visible={visible} {...modal}>
      <DialogName name={name} />
      {children}
    </Modal>
  );
}
