import { type CSSProperties, useEffect, useRef } from 'react';
import { useBackControl } from '../components/useBackControl';
import { type TopLayerProps } from './topLayer.types';

/**
 * Covers everything while it is mounted, even open dialogs. Browsers put a `<dialog>` on top of the
 * page and make everything else inert.
 */
export function TopLayer({ name, onRequestClose = () => {}, children }: TopLayerProps) {
  const dialog = useRef<HTMLDialogElement>(null);

  useEffect(() => {
    const layer = dialog.current;
    layer?.showModal();
    return () => layer?.close();
  }, []);

  // Keeps the back button and the Escape key from closing a layer below.
  useBackControl(onRequestClose);

  return (
    <dialog
      ref={dialog}
      aria-label={name}
      onCancel={(event) => event.preventDefault()}
      // Open the dialog again, because some browsers close it when the guest presses Escape a
      // second time.
      onClose={(event) => event.currentTarget.showModal()}
      style={filling}
    >
      {children}
    </dialog>
  );
}

const filling: CSSProperties = {
  display: 'flex',
  position: 'fixed',
  inset: 0,
  width: '100%',
  height: '100%',
  maxWidth: 'none',
  maxHeight: 'none',
  margin: 0,
  padding: 0,
  border: 0,
  background: 'none',
};
