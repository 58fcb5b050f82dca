import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { DialogName } from './DialogName';
import { type SheetDialogProps } from './sheet.types';
import { useBackControl } from './useBackControl';

/** The content of a sheet. It takes the focus, and gives it back when it closes. */
export function SheetDialog({ onRequestClose, isOpen, children }: SheetDialogProps) {
  const dialog = useRef<HTMLDivElement>(null);
  // By the time of the effects a field of the content may have taken the focus.
  const [opener] = useState(() => document.activeElement);

  useEffect(() => {
    // The sheet is still below the edge, and scrolling to it would move the whole page.
    if (!dialog.current?.contains(document.activeElement)) takesFocus(dialog.current);
    return () => {
      if (opener !== document.body && takesFocus(opener)) return;
      // What opened the sheet has gone: whatever lies on top now takes its place.
      [...document.querySelectorAll('[role=dialog], [role=region]')].reverse().some(takesFocus);
    };
  }, [opener]);

  const onKeyUp = useEffectEvent(({ key }: KeyboardEvent) => {
    // Of several open dialogs, the one on top has the focus and closes first.
    const onTop = document.activeElement?.closest('[role=dialog]') ?? dialog.current;
    if (key === 'Escape' && onTop === dialog.current) onRequestClose();
  });
  useEffect(() => {
    document.addEventListener('keyup', onKeyUp);
    return () => document.removeEventListener('keyup', onKeyUp);
  }, []);

  useBackControl(onRequestClose, isOpen);

  return (
    <div ref={dialog} role="dialog" aria-modal tabIndex={-1} style={{ outline: 'none' }}>
      <DialogName />
      {children}
    </div>
  );
}

function takesFocus(element: Element | null) {
  if (element instanceof HTMLElement) element.focus({ preventScroll: true });
  return document.activeElement === element;
}
