import { type FocusEvent, type KeyboardEvent } from 'react';

// In a long list of choices, the Tab key focuses only the selected choices. The guest reaches the
// other choices with the arrow keys.

const CHOICE = 'button, [role=radio]';

export const getTabStop = (isStop: boolean) => ({
  tabIndex: isStop ? (0 as const) : (-1 as const),
});

/**
 * Props for the view around the choices. `steps` contains, for each key, the number of choices by
 * which it moves the focus. React Native's types don't know these props, so they are returned as
 * `object`.
 */
export const getArrowKeys = (steps: Record<string, number>): object => ({
  onKeyDown(event: KeyboardEvent<HTMLElement>) {
    const step = steps[event.key];
    if (!step) return;
    event.preventDefault();
    const choices = Array.from(event.currentTarget.querySelectorAll<HTMLElement>(CHOICE));
    // If the guest has scrolled the list with a key, the list itself has the focus, and no choice
    // has it.
    const focused = choices.findIndex((choice) => choice === document.activeElement);
    const next =
      focused < 0 ? choices.find(({ tabIndex }) => tabIndex === 0) : choices[focused + step];
    next?.focus();
  },
  /**
   * When a sheet opens, the list itself gets the focus. This handler moves the focus to the
   * selected choice.
   */
  onFocus({ target, currentTarget }: FocusEvent<HTMLElement>) {
    if (target.matches(CHOICE)) return;
    const chosen = currentTarget.querySelector<HTMLElement>('[tabindex="0"]');
    queueMicrotask(() => chosen?.focus({ preventScroll: true }));
  },
});
