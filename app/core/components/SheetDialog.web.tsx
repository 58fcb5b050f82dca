import { useEffect, useRef, useState } from 'react';
import { DialogName } from './DialogName';
import { type SheetDialogProps } from './sheet.types';
import { takesFocus } from './takesFocus';
import { useBackControl } from './useBackControl';

/** The content of a sheet. It takes the focus, and gives it back when it closes. */
export function SheetDialog({ name, onRequestClose, isOpen, children }: SheetDialogProps) {
  const dialog = useRef<HTMLDivElement>(null);
  // By the time of the effects a field of the content may have taken the focus.
  const [opener] = useState(() => document.activeElement);

  useEffect(() => {
    // The sheet is still below the edge, and scrolling to it would move the whole page.
    if (!dialog.current?.contains(document.activeElement)) takesFocus(dialog.current);
    return () => void takesFocus(opener);
  }, [opener]);

  useBackControl(onRequestClose, isOpen);

  return (
    <div ref={dialog} role="dialog" aria-modal>
      <DialogName name={name} />
      {children}
    </div>
  );
}
