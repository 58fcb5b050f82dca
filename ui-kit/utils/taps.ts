const quietTime = 200;

let lastTap = 0;

/** False for a tap that quickly follows another one, anywhere in the app. */
export function isMutuallyExclusiveClick(): boolean {
  const now = Date.now();
  const goesAhead = now - lastTap > quietTime;
  lastTap = now;
  return goesAhead;
}
