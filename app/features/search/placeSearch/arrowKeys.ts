import { type KeyboardEvent } from 'react';

/** The id of the view that contains the rows. */
export const ROWS = 'place-rows';

const steps: Partial<Record<string, number>> = { ArrowDown: 1, ArrowUp: -1 };

/**
 * Props for the view around a text field and its rows. In browsers, the arrow keys move the focus
 * between the field and the rows. Enter in the field focuses the first match. On phones, React
 * Native ignores these props.
 */
export const getRowKeys = (hasMatches: boolean) => ({
  // Capture the key before the text field gets it, because the field stops its propagation.
  onKeyDownCapture(event: KeyboardEvent<HTMLElement>) {
    const { key, nativeEvent, target } = event;
    // In some languages, Enter also confirms a character while typing.
    const isEntered = key === 'Enter' && hasMatches && !nativeEvent.isComposing;
    const step = isEntered && target instanceof HTMLInputElement ? 1 : steps[key];
    if (!step) return;
    event.preventDefault();
    const stops = event.currentTarget.querySelectorAll<HTMLElement>(`input, #${ROWS} button`);
    const place = Array.from(stops).findIndex((stop) => stop === document.activeElement);
    stops[place + step]?.focus();
  },
});
