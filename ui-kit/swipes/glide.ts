/** In milliseconds. Not all browsers tell when a scroll ends, but then no scroll events follow. */
export const stillness = 120;

/** Moves a strip on to the next place in this direction at which it comes to rest. */
export function glide(strip: HTMLElement, from: number, direction: number) {
  const listening = new AbortController();
  const { signal } = listening;
  const snapAgain = () => {
    listening.abort();
    strip.style.scrollSnapType = '';
  };
  let end = setTimeout(snapAgain, stillness);
  const wait = () => {
    clearTimeout(end);
    end = setTimeout(snapAgain, stillness);
  };
  // While it snaps, a browser takes the strip back as soon as anything inside changes.
  strip.style.scrollSnapType = 'none';
  strip.addEventListener('scroll', wait, { signal });
  signal.addEventListener('abort', () => clearTimeout(end));
  // Whoever takes hold of it decides anew.
  strip.addEventListener('pointerdown', snapAgain, { signal });
  strip.scroll({ left: nextRest(strip, from, direction), behavior: 'smooth' });
}

/**
 * The offset at which the next place in this direction stands where it snaps. In what React Native
 * scrolls in a browser, one element holds them all.
 */
function nextRest(strip: HTMLElement, from: number, direction: number): number {
  const places = Array.from(strip.firstElementChild?.children ?? []) as HTMLElement[];
  const before = Number.parseFloat(getComputedStyle(strip).scrollPaddingLeft) || 0;
  const offsets = places.map((place) =>
    getComputedStyle(place).scrollSnapAlign === 'center'
      ? place.offsetLeft + (place.offsetWidth - strip.clientWidth) / 2
      : place.offsetLeft - before,
  );
  const next =
    direction > 0
      ? offsets.find((offset) => offset >= from)
      : offsets.reverse().find((offset) => offset <= from);
  return next ?? from;
}
