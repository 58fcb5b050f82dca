import { useEffect, useRef } from 'react';
import { DialogName } from './DialogName';
import { type SheetDialogProps } from './sheet.types';
import { tryFocus } from './tryFocus';
import { useBackControl } from './useBackControl';

/** Wraps the content of a sheet and takes the focus. */
export function SheetDialog({ name, onRequestClose, isOpen, children }: SheetDialogProps) {
  const dialog = useRef<HTMLDivElement>(null);

  useEffect(() => {
    // Use `tryFocus`, because the sheet is still below the screen's edge. Plain `focus()` would
    // make the browser scroll the whole page to the sheet.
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
