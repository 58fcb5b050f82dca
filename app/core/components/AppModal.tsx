import { useState } from 'react';
import { Modal, type ModalProps } from 'react-native';

/**
 * The window of every dialog. Browsers stack windows in the order in which they were mounted, so
 * each opening mounts a new one: what was opened last lies on top.
 */
export function AppModal({ visible = true, ...modal }: ModalProps) {
  const [last, setLast] = useState({ visible, openings: 0 });
  if (visible !== last.visible) {
    setLast({ visible, openings: last.openings + (visible ? 1 : 0) });
  }
  return <Modal key={last.openings} visible={visible} {...modal} />;
}
