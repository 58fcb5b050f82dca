import { type PropsWithChildren } from 'react';

export interface TopLayerProps extends PropsWithChildren {
  /** For screen readers. */
  name: string;
  /** The guest wants to leave by the phone's or the browser's own means. Without it nothing does. */
  onRequestClose?: () => void;
}
