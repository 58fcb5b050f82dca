import { type PropsWithChildren, type Ref } from 'react';

/** The `ref` of a sheet, with which a screen opens and closes it. */
export interface SheetHandle {
  present: () => void;
  dismiss: () => void;
}

export interface SheetPanelProps extends PropsWithChildren {
  ref: Ref<SheetHandle>;
  name?: string;
  /** Called with 0 when the sheet has opened, and with -1 when it has closed. */
  onChange: (index: number) => void;
  onClose: () => void;
}

export interface CoverableProps extends PropsWithChildren {
  isCovered: boolean;
}

export interface SheetDialogProps extends PropsWithChildren {
  /** Name for screen readers, if the sheet has no heading. */
  name?: string;
  /**
   * Called when the guest presses the back button or Escape, or makes the screen reader's gesture
   * for closing.
   */
  onRequestClose: () => void;
  /** False while the sheet slides away. */
  isOpen?: boolean;
}
