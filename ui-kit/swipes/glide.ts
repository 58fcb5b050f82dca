/** A scroll ends after this many milliseconds without events: some browsers lack `scrollend`. */
export const stillness = 120;

/** Scrolls a strip to its next snap position in this direction. */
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
  // No snapping while the strip moves: if anything inside it changed, the browser would move it
  // back.
  strip.style.scrollSnapType = 'none';
  strip.addEventListener('scroll', wait, { signal });
  signal.addEventListener('abort', () => clearTimeout(end));
  // If the user grabs the strip, it snaps again.
  strip.addEventListener('pointerdown', snapAgain, { signal });
  strip.scroll({ left: nextRest(strip, from, direction), behavior: 'smooth' });
}

/**
 * Returns the scroll offset of the next snap position in this direction. In browsers a React Native
 * scroll view has one element around all its content.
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
