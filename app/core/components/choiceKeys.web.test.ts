/*
 * Runs the browser's `onKeyDown` handler against real buttons in the test document, with hand-made
 * events.
 */
import { type KeyboardEvent } from 'react';
import { getArrowKeys } from './choiceKeys';

test('arrow keys move between the choices and stop at the ends', () => {
  document.body.innerHTML = [1, 2, 3, 4, 5, 6, 7, 8, 9]
    .map((day) => `<button>${day}</button>`)
    .join('');
  document.querySelector('button')?.focus();

  const { onKeyDown } = getArrowKeys({ ArrowLeft: -1, ArrowRight: 1, ArrowDown: 7 }) as {
    onKeyDown: (event: KeyboardEvent<HTMLElement>) => void;
  };
  // Left from 1 and the second Down, from 9, point outside the list, so focus stays. The first
  // Down goes from 2 to 9, and Tab has no step.
  const walk = (key: string) => {
    const event = { key, currentTarget: document.body, preventDefault() {} };
    onKeyDown(event as KeyboardEvent<HTMLElement>);
    return document.activeElement?.textContent;
  };
  expect(['ArrowLeft', 'ArrowRight', 'ArrowDown', 'ArrowDown', 'Tab'].map(walk)).toEqual([
    '1',
    '2',
    '9',
    '9',
    '9',
  ]);
});
