import { type CSSProperties } from 'react';
import { type BackstageProps } from './sheet.types';

/** What has something else in front of it. Neither screen readers nor the Tab key get there. */
export function Backstage({ isCovered, children }: BackstageProps) {
  return (
    <div inert={isCovered} style={filling}>
      {children}
    </div>
  );
}

const filling: CSSProperties = { display: 'flex', flexDirection: 'column', flex: 1, minHeight: 0 };
