import { type CSSProperties, useEffect, useRef } from 'react';
import { useBackControl } from '../components/useBackControl';
import { type TopLayerProps } from './topLayer.types';

/**
 * Lies above everything while it is mounted, open dialogs included.
 * Browsers keep a layer of their own for it, and what lies below is out of reach.
 */
export function TopLayer({ name, onRequestClose = () => {}, children }: TopLayerProps) {
  const dialog = useRef<HTMLDialogElement>(null);

  useEffect(() => {
    const layer = dialog.current;
    layer?.showModal();
    return () => layer?.close();
  }, []);

  // Neither the back button nor the Escape key get through to what lies below.
  useBackControl(onRequestClose);

  return (
    <dialog
      ref={dialog}
      aria-label={name}
      onCancel={(event) => event.preventDefault()}
      // Some browsers close it all the same when the key is pressed once more.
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
