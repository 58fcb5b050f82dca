import { useIsFocused } from '@react-navigation/native';
import { type CSSProperties, useLayoutEffect, useRef } from 'react';
import { dropLatePresses } from './dropLatePresses';
import { type PageProps } from './page.types';
import { scrollFromAnywhere } from './scrollFromAnywhere';

const CLOSING = 400;

dropLatePresses();
scrollFromAnywhere();

/**
 * One page above the tabs, or the tabs themselves. It takes the focus when it opens, and gives it
 * back to what had it when the guest comes back.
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
    // A dialog that is just closing holds the focus until it has gone, and then leaves it nowhere.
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
