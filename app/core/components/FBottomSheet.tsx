import { type PropsWithChildren, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { type SheetHandle } from './sheet.types';
import { SheetPanel } from './SheetPanel';
import { useEndWithPage } from './useEndWithPage';

export { type SheetHandle };

interface FBottomSheetProps extends PropsWithChildren {
  ref?: Ref<SheetHandle>;
  /** Name for screen readers, if the sheet has no heading. */
  name?: string;
  /** Called when the sheet has closed, for whatever reason. */
  onDismiss?: () => void;
  /** Called with 0 when the sheet has opened, and with -1 when it has closed. */
  onChange?: (index: number) => void;
  onPresent?: () => void;
}

/** A sheet that slides up from below. Its content is mounted again each time it opens. */
export function FBottomSheet({
  ref,
  name,
  onDismiss,
  onChange,
  onPresent,
  children,
}: FBottomSheetProps) {
  const [isOpen, setIsOpen] = useState(false);
  const panel = useRef<SheetHandle>(null);

  function present() {
    Keyboard.dismiss();
    setIsOpen(true);
    panel.current?.present();
  }

  function dismiss() {
    if (panel.current) panel.current.dismiss();
    else setIsOpen(false);
  }

  useImperativeHandle(ref, () => ({ present, dismiss }), []);
  useEndWithPage(dismiss);

  if (!isOpen) return null;

  return (
    <SheetPanel
      ref={panel}
      name={name}
      onChange={(index) => {
        if (index >= 0) onPresent?.();
        onChange?.(index);
      }}
      onClose={() => {
        setIsOpen(false);
        onDismiss?.();
      }}
    >
      {children}
    </SheetPanel>
  );
}
