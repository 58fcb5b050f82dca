/** In milliseconds. The presses themselves are closer, but a slow phone reports the second one late. */
const SOON = 700;

/**
 * Returns a function that recognises the second press of a double one. Phones accept it on the old
 * page until the new one is drawn.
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
