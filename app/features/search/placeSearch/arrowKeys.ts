import { type KeyboardEvent } from 'react';

/** The id of the view that holds the rows. */
export const ROWS = 'place-rows';

const steps: Partial<Record<string, number>> = { ArrowDown: 1, ArrowUp: -1 };

/**
 * For the view around a text field and its rows: in the browser the arrow keys walk from one to the
 * next, and Enter leads from the field to the first match. React Native passes over it.
 */
export const getRowKeys = (hasMatches: boolean) => ({
  // Caught on the way down to the text field, which lets no key out again.
  onKeyDownCapture(event: KeyboardEvent<HTMLElement>) {
    const { key, nativeEvent, target } = event;
    // Some scripts are typed with the same key.
    const isEntered = key === 'Enter' && hasMatches && !nativeEvent.isComposing;
    const step = isEntered && target instanceof HTMLInputElement ? 1 : steps[key];
    if (!step) return;
    event.preventDefault();
    const stops = event.currentTarget.querySelectorAll<HTMLElement>(`input, #${ROWS} button`);
    const place = Array.from(stops).findIndex((stop) => stop === document.activeElement);
    stops[place + step]?.focus();
  },
});
