/**
 * The longest time between the two presses of a double press, in milliseconds. Guests press faster,
 * but a slow phone reports the second press late.
 */
const SOON = 700;

/**
 * Returns a function that tells whether a press is the second press of a double press. Callers
 * ignore the second press. It still reaches the old page, because the new page has not rendered
 * yet.
 */
export function createPressGuard() {
  let last = { target: '', time: 0 };
  return (target: string) => {
    const time = Date.now();
    const isSecond = last.target === target && time - last.time < SOON;
    last = { target, time };
    return isSecond;
  };
}
