import { useEffect, useRef, useState } from 'react';
import { tryFocus } from './tryFocus';

/**
 * Stands in a dialog and names it, or else its first heading does, also one that comes later. Where
 * the control with the focus goes away, the dialog takes its place. After the dialog, the focus goes
 * back to what opened it, or else to what lies on top.
 */
export function DialogName({ name }: { name?: string }) {
  const place = useRef<HTMLSpanElement>(null);
  // By the time of the effects a field of the content may have taken the focus.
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
    // A field that is left with an error changes the dialog before the next one has the focus.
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
