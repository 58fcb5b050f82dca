import { type FocusEvent, type KeyboardEvent } from 'react';

// Among many choices the Tab key stops at the chosen ones only. The arrow keys lead to the others.

const CHOICE = 'button, [role=radio]';

export const getTabStop = (isStop: boolean) => ({
  tabIndex: isStop ? (0 as const) : (-1 as const),
});

/**
 * For the view around the choices: how many places further each key leads. React Native's types don't
 * know what the browser adds to a view.
 */
export const getArrowKeys = (steps: Record<string, number>): object => ({
  onKeyDown(event: KeyboardEvent<HTMLElement>) {
    const step = steps[event.key];
    if (!step) return;
    event.preventDefault();
    const choices = Array.from(event.currentTarget.querySelectorAll<HTMLElement>(CHOICE));
    const focused = choices.findIndex((choice) => choice === document.activeElement);
    choices[focused + step]?.focus();
  },
  /** An opening sheet gives the focus to the list as a whole. */
  onFocus({ target, currentTarget }: FocusEvent<HTMLElement>) {
    if (target.matches(CHOICE)) return;
    const chosen = currentTarget.querySelector<HTMLElement>('[tabindex="0"]');
    queueMicrotask(() => chosen?.focus({ preventScroll: true }));
  },
});
