import { type PropsWithChildren } from 'react';

/** How a screen opens and closes a sheet that it keeps a reference to. */
export interface SheetHandle {
  present: () => void;
  dismiss: () => void;
}

export interface BackstageProps extends PropsWithChildren {
  isCovered: boolean;
}

export interface SheetDialogProps extends PropsWithChildren {
  /** The guest wants to leave by the phone's or the browser's own means. */
  onRequestClose: () => void;
}
