/**
 * A scroll has ended when no scroll event comes for this many milliseconds. The `scrollend` event
 * is not used, because some browsers lack it.
 */
export const stillness = 120;

/**
 * Scrolls a strip from the offset `from` to the next snap position. A positive `direction` means to
 * the right.
 */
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
  // Turn snapping off while the strip moves. Otherwise the browser would move the strip back if
  // anything inside it changed.
  strip.style.scrollSnapType = 'none';
  strip.addEventListener('scroll', wait, { signal });
  signal.addEventListener('abort', () => clearTimeout(end));
  // When the user presses the strip while it moves, turn snapping on again.
  strip.addEventListener('pointerdown', snapAgain, { signal });
  strip.scroll({ left: nextRest(strip, from, direction), behavior: 'smooth' });
}

/**
 * Returns the scroll offset of the next snap position in this direction. In browsers a React Native
 * `ScrollView` has one element around all its content, so the items are the children of that
 * element.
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
