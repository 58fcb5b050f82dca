import { type PropsWithChildren } from 'react';

export interface TopLayerProps extends PropsWithChildren {
  /** For screen readers. */
  name: string;
}
