import { stillness } from '../swipes/glide';

/** In pixels per second. Guests who scroll faster look at one picture of a hotel at most. */
const readingSpeed = 1500;
/** In milliseconds. Scroll events come at irregular times, so measure the speed over this time. */
const span = 200;

const waiting = new Set<() => void>();
let isFlung = false;
let last = { place: null as EventTarget | null, top: 0, time: 0 };
let end: ReturnType<typeof setTimeout>;

/** Runs a task as soon as no page is scrolled fast. Call the returned function to cancel it. */
export function afterFling(task: () => void): () => void {
  // Calling this again has no effect: browsers ignore a listener that is already registered.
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
