import { type FocusEvent, type KeyboardEvent } from 'react';

// In a long list of choices the Tab key stops only at the chosen ones. The arrow keys move to the
// others.

const CHOICE = 'button, [role=radio]';

export const getTabStop = (isStop: boolean) => ({
  tabIndex: isStop ? (0 as const) : (-1 as const),
});

/**
 * Props for the view around the choices. `steps` says how many choices each key moves. React
 * Native's types don't know these props, so they are returned as `object`.
 */
export const getArrowKeys = (steps: Record<string, number>): object => ({
  onKeyDown(event: KeyboardEvent<HTMLElement>) {
    const step = steps[event.key];
    if (!step) return;
    event.preventDefault();
    const choices = Array.from(event.currentTarget.querySelectorAll<HTMLElement>(CHOICE));
    // After scrolling by key, the list itself has the focus, not a choice.
    const focused = choices.findIndex((choice) => choice === document.activeElement);
    const next =
      focused < 0 ? choices.find(({ tabIndex }) => tabIndex === 0) : choices[focused + step];
    next?.focus();
  },
  /** When a sheet opens, the list itself gets the focus. Pass it on to the selected choice. */
  onFocus({ target, currentTarget }: FocusEvent<HTMLElement>) {
    if (target.matches(CHOICE)) return;
    const chosen = currentTarget.querySelector<HTMLElement>('[tabindex="0"]');
    queueMicrotask(() => chosen?.focus({ preventScroll: true }));
  },
});
