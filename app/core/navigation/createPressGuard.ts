/** In milliseconds. A double press is faster, but a slow phone reports the second press late. */
const SOON = 700;

/**
 * Returns a function that tells whether a press is the second one of a double press. The old page
 * still accepts that press until the new page has rendered.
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
