import { useEffect, useEffectEvent, useRef } from 'react';
import { DialogName } from './DialogName';
import { type SheetDialogProps } from './sheet.types';
import { useBackControl } from './useBackControl';

/** The content of a sheet. It takes the focus, and gives it back when it closes. */
export function SheetDialog({ onRequestClose, children }: SheetDialogProps) {
  const dialog = useRef<HTMLDivElement>(null);

  useEffect(() => {
    const opener = document.activeElement;
    // The sheet is still below the edge, and scrolling to it would move the whole page.
    if (!dialog.current?.contains(opener)) dialog.current?.focus({ preventScroll: true });
    return () => {
      if (opener instanceof HTMLElement) opener.focus({ preventScroll: true });
    };
  }, []);

  const onKeyUp = useEffectEvent(({ key }: KeyboardEvent) => {
    // Of several open dialogs, the one on top has the focus and closes first.
    const onTop = document.activeElement?.closest('[role=dialog]') ?? dialog.current;
    if (key === 'Escape' && onTop === dialog.current) onRequestClose();
  });
  useEffect(() => {
    document.addEventListener('keyup', onKeyUp);
    return () => document.removeEventListener('keyup', onKeyUp);
  }, []);

  useBackControl(onRequestClose);

  return (
    <div ref={dialog} role="dialog" aria-modal tabIndex={-1} style={{ outline: 'none' }}>
      <DialogName />
      {children}
    </div>
  );
}
