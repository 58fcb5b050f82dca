import { useEffect, useRef } from 'react';

/** Stands in a dialog and names it, or else its first heading does, also one that comes later. */
export function DialogName({ name }: { name?: string }) {
  const place = useRef<HTMLSpanElement>(null);

  useEffect(() => {
    const dialog = place.current?.closest('[aria-modal]');
    if (!dialog) return;
    const update = () => {
      const heading = dialog.querySelector('[role=heading], h1, h2, h3');
      dialog.setAttribute('aria-label', name || heading?.textContent || 'Dialog');
    };
    update();
    const changes = new MutationObserver(update);
    changes.observe(dialog, { childList: true, characterData: true, subtree: true });
    return () => changes.disconnect();
  }, [name]);

  return <span ref={place} hidden />;
}
