const quietTime = 200;

let lastTap = 0;

/** False for a tap that follows another one at once, wherever in the app that one was. */
export function isMutuallyExclusiveClick(): boolean {
  const now = Date.now();
  const goesAhead = now - lastTap > quietTime;
  lastTap = now;
  return goesAhead;
}
