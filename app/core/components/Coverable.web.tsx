import { type CSSProperties, useEffect, useRef } from 'react';
import { type CoverableProps } from './sheet.types';
import { tryFocus } from './tryFocus';

/** What has something else in front of it. Neither screen readers nor the Tab key get there. */
export function Coverable({ isCovered, children }: CoverableProps) {
  const stage = useRef<HTMLDivElement>(null);

  useEffect(() => {
    const element = stage.current;
    // A control that leads to another tab goes out of reach with its own.
    if (isCovered && element?.contains(document.activeElement)) {
      tryFocus(element.closest('[role=region]'));
    }
  }, [isCovered]);

  return (
    <div ref={stage} inert={isCovered} style={filling}>
      {children}
    </div>
  );
}

const filling: CSSProperties = { display: 'flex', flexDirection: 'column', flex: 1, minHeight: 0 };
