import { useEffect, useRef } from 'react';
import { DialogName } from './DialogName';
import { type SheetDialogProps } from './sheet.types';
import { tryFocus } from './tryFocus';
import { useBackControl } from './useBackControl';

/** Wraps the content of a sheet and takes the focus. */
export function SheetDialog({ name, onRequestClose, isOpen, children }: SheetDialogProps) {
  const dialog = useRef<HTMLDivElement>(null);

  useEffect(() => {
    // Not plain `focus()`: the sheet is still below the screen's edge, and the browser would scroll
    // the whole page to it.
    if (!dialog.current?.contains(document.activeElement)) tryFocus(dialog.current);
  }, []);

  useBackControl(onRequestClose, isOpen);

  return (
    <div ref={dialog} role="dialog" aria-modal>
      <DialogName name={name} />
      {children}
    </div>
  );
}
