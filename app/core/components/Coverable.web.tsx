import { type CSSProperties, useEffect, useRef } from 'react';
import { type CoverableProps } from './sheet.types';
import { tryFocus } from './tryFocus';

/**
 * Wraps content that can be covered by a sheet or layer. While it is covered, neither screen
 * readers nor the Tab key reach it.
 */
export function Coverable({ isCovered, children }: CoverableProps) {
  const stage = useRef<HTMLDivElement>(null);

  useEffect(() => {
    const element = stage.current;
    // The guest may have opened another tab with a control of this page. That control still has the
    // focus, but is covered now. So focus the page instead.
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
