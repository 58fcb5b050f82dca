import { stillness } from '../swipes/glide';

/**
 * Scroll speed in pixels per second. Guests who scroll faster look at one picture of each hotel at
 * most.
 */
const readingSpeed = 1500;
/**
 * The scroll speed is measured over this time in milliseconds. A shorter time would give wrong
 * results, because scroll events come at irregular times.
 */
const span = 200;

const waiting = new Set<() => void>();
let isFlung = false;
let last = { place: null as EventTarget | null, top: 0, time: 0 };
let end: ReturnType<typeof setTimeout>;

/**
 * Runs a task as soon as the guest no longer scrolls fast. The returned function cancels the task.
 */
export function afterFling(task: () => void): () => void {
  // Each call of `afterFling` adds the same listener. Browsers ignore a listener that is already
  // registered.
  document.addEventListener('scroll', onScroll, { capture: true, passive: true });
  if (isFlung) waiting.add(task);
  else task();
  return () => void waiting.delete(task);
}

function onScroll({ target: place, timeStamp: time }: Event) {
  clearTimeout(end);
  end = setTimeout(slowDown, stillness);
  const isSame = place === last.place;
  if (isSame && time - last.time < span) return;
  const top = (place as Element).scrollTop;
  isFlung = isSame && (1000 * Math.abs(top - last.top)) / (time - last.time) > readingSpeed;
  last = { place, top, time };
  if (!isFlung) slowDown();
}

function slowDown() {
  isFlung = false;
  const tasks = [...waiting];
  waiting.clear();
  for (const task of tasks) task();
}
