import { useEffect, useRef, useState } from 'react';
import { tryFocus } from './tryFocus';

/**
 * Names the dialog around it for screen readers: by `name`, or else by its first heading. If the
 * focused control disappears, the dialog gets the focus. When the dialog closes, the focus returns
 * to what opened it, or to the topmost layer.
 */
export function DialogName({ name }: { name?: string }) {
  const place = useRef<HTMLSpanElement>(null);
  // Read this while rendering: when effects run, a field of the dialog may already have the focus.
  const [opener] = useState(() => document.activeElement);

  useEffect(() => {
    const dialog = place.current?.closest<HTMLElement>('[aria-modal]');
    if (!dialog) return;
    dialog.tabIndex = -1;
    dialog.style.outline = 'none';
    const update = () => {
      const heading = dialog.querySelector('[role=heading], h1, h2, h3');
      dialog.setAttribute('aria-label', name || heading?.textContent || 'Dialog');
      if (isFocusLost()) tryFocus(dialog);
    };
    update();
    // Wait a moment: a field that shows its error on blur changes the dialog before the next field
    // is focused.
    const changes = new MutationObserver(() => setTimeout(update));
    changes.observe(dialog, { childList: true, characterData: true, subtree: true });
    return () => changes.disconnect();
  }, [name]);

  useEffect(
    () => () => {
      if (!isFocusLost() || (opener !== document.body && tryFocus(opener))) return;
      const layers = document.querySelectorAll('[aria-modal], [role=region]');
      [...layers].reverse().some(tryFocus);
    },
    [opener],
  );

  return <span ref={place} hidden />;
}

const isFocusLost = () => document.activeElement === document.body;
