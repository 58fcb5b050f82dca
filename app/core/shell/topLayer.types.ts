import { type PropsWithChildren } from 'react';

export interface TopLayerProps extends PropsWithChildren {
  /** Name for screen readers. */
  name: string;
  /** Called when the guest presses the back button or Escape. Without it, they do nothing. */
  onRequestClose?: () => void;
}
