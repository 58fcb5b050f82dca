import { type PropsWithChildren, type Ref } from 'react';

/** How a screen opens and closes a sheet that it keeps a reference to. */
export interface SheetHandle {
  present: () => void;
  dismiss: () => void;
}

export interface SheetPanelProps extends PropsWithChildren {
  ref: Ref<SheetHandle>;
  name?: string;
  /** Gets 0 when the sheet has opened and -1 when it has closed. */
  onChange: (index: number) => void;
  onClose: () => void;
}

export interface CoverableProps extends PropsWithChildren {
  isCovered: boolean;
}

export interface SheetDialogProps extends PropsWithChildren {
  /** For screen readers, where no heading says what the sheet is for. */
  name?: string;
  /** The guest wants to leave by the phone's or the browser's own means. */
  onRequestClose: () => void;
  /** False while it slides away. */
  isOpen?: boolean;
}
