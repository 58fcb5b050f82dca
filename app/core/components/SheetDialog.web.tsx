import { useEffect, useRef } from 'react';
import { DialogName } from './DialogName';
import { type SheetDialogProps } from './sheet.types';
import { tryFocus } from './tryFocus';
import { useBackControl } from './useBackControl';

/** The content of a sheet. It takes the focus. */
export function SheetDialog({ name, onRequestClose, isOpen, children }: SheetDialogProps) {
  const dialog = useRef<HTMLDivElement>(null);

  useEffect(() => {
    // The sheet is still below the edge, and scrolling to it would move the whole page.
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
