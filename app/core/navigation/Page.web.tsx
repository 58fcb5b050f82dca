import { useIsFocused } from '@react-navigation/native';
import { type CSSProperties, useLayoutEffect, useRef } from 'react';
import { dropLatePresses } from './dropLatePresses';
import { type PageProps } from './page.types';
import { scrollFromAnywhere } from './scrollFromAnywhere';

const CLOSING = 400;

dropLatePresses();
scrollFromAnywhere();

/**
 * Wraps each page of the stack. A page gets the focus when it opens. When the guest returns to it,
 * the control that had the focus gets it again.
 */
export function Page({ title, children }: PageProps) {
  const page = useRef<HTMLDivElement>(null);
  const left = useRef<HTMLElement>(null);
  const isFocused = useIsFocused();

  useLayoutEffect(() => {
    const element = page.current;
    if (!isFocused || !element) return;
    const target = left.current?.isConnected ? left.current : element;
    const takeFocus = () => {
      if (!element.contains(document.activeElement)) target.focus({ preventScroll: true });
    };
    takeFocus();
    // A closing dialog keeps the focus for a moment. After that no control has the focus, so try
    // again then.
    const timer = setTimeout(() => {
      if (document.activeElement === document.body) takeFocus();
    }, CLOSING);
    return () => {
      clearTimeout(timer);
      const { activeElement } = document;
      const isInside = activeElement instanceof HTMLElement && element.contains(activeElement);
      left.current = isInside ? activeElement : null;
    };
  }, [isFocused]);

  return (
    <div ref={page} role="region" aria-label={title} tabIndex={-1} style={filling}>
      {children}
    </div>
  );
}

const filling: CSSProperties = {
  display: 'flex',
  flexDirection: 'column',
  flex: 1,
  minHeight: 0,
  outline: 'none',
};
