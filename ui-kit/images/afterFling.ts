import { stillness } from '../swipes/glide';

/** In pixels a second. Whoever scrolls faster has no eye for more than one picture of a hotel. */
const readingSpeed = 1500;
/** In milliseconds. Scrolls come in uneven steps, so their speed is taken over this time. */
const span = 200;

const waiting = new Set<() => void>();
let isFlung = false;
let last = { place: null as EventTarget | null, top: 0, time: 0 };
let end: ReturnType<typeof setTimeout>;

/** Runs a task once no page is scrolled fast. The returned function takes it back. */
export function afterFling(task: () => void): () => void {
  // Only the first call starts it: the browser passes over a listener that it has already.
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
