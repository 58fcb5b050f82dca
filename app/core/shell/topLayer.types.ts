import { type PropsWithChildren } from 'react';

export interface TopLayerProps extends PropsWithChildren {
  /** Name for screen readers. */
  name: string;
  /**
   * Called when the guest presses the back button or Escape. Without this function, the back button
   * and Escape do nothing.
   */
  onRequestClose?: () => void;
}
