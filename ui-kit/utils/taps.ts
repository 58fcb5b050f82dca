const quietTime = 200;

let lastTap = 0;

/** Returns false for a tap that comes shortly after another tap anywhere in the app. */
export function isMutuallyExclusiveClick(): boolean {
  const now = Date.now();
  const goesAhead = now - lastTap > quietTime;
  lastTap = now;
  return goesAhead;
}
