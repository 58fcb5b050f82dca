import { stillness } from './afterFling';

/** A press that moves this far is a swipe. */
const slack = 10;

const arrows: Partial<Record<string, number>> = { ArrowLeft: -1, ArrowRight: 1 };

/**
 * Browsers swipe by touch only. This lets a mouse and the arrow keys move a strip from picture to
 * picture too, until the returned function is called.
 */
export function allowSwipes(strip: HTMLElement): () => void {
  const listening = new AbortController();
  const { signal } = listening;
  let press: { x: number; offset: number } | undefined;
  let swiping = false;
  let stop: ReturnType<typeof setTimeout>;

  function pressed(event: PointerEvent) {
    swiping = false;
    if (event.pointerType !== 'mouse' || event.button !== 0) return;
    press = { x: event.clientX, offset: strip.scrollLeft };
  }

  function moved(event: PointerEvent) {
    if (!press) return;
    const distance = press.x - event.clientX;
    if (!swiping) {
      if (Math.abs(distance) < slack) return;
      swiping = true;
      strip.setPointerCapture(event.pointerId);
      strip.style.scrollSnapType = 'none';
    }
    strip.scrollLeft = press.offset + distance;
  }

  function released() {
    if (press && swiping) glide(strip.scrollLeft, strip.scrollLeft - press.offset);
    press = undefined;
  }

  function typed(event: KeyboardEvent) {
    const direction = arrows[event.key];
    if (!direction) return;
    event.preventDefault();
    glide(strip.scrollLeft + 2 * direction, direction);
  }

  // While it snaps, a browser takes the strip back as soon as anything inside changes.
  function glide(from: number, direction: number) {
    strip.style.scrollSnapType = 'none';
    strip.scroll({ left: nextPicture(strip, from, direction), behavior: 'smooth' });
    snapWhenStill();
  }

  function snapWhenStill() {
    clearTimeout(stop);
    stop = setTimeout(() => {
      if (!press) strip.style.scrollSnapType = '';
    }, stillness);
  }

  strip.addEventListener('pointerdown', pressed, { signal });
  strip.addEventListener('pointermove', moved, { signal });
  strip.addEventListener('pointerup', released, { signal });
  strip.addEventListener('pointercancel', released, { signal });
  strip.addEventListener('keydown', typed, { signal });
  strip.addEventListener('scroll', snapWhenStill, { signal });
  strip.addEventListener('dragstart', (event) => event.preventDefault(), { signal });
  // The end of a swipe is no press on the picture under it.
  const swallow = (event: Event) => swiping && event.stopPropagation();
  strip.addEventListener('click', swallow, { signal, capture: true });

  return () => {
    listening.abort();
    clearTimeout(stop);
  };
}

/** The offset at which the next picture in this direction stands in the middle. */
function nextPicture(strip: HTMLElement, from: number, direction: number): number {
  const places = Array.from(strip.firstElementChild?.children ?? []) as HTMLElement[];
  const offsets = places.map(
    ({ offsetLeft, offsetWidth }) => offsetLeft + (offsetWidth - strip.clientWidth) / 2,
  );
  const next =
    direction > 0
      ? offsets.find((offset) => offset >= from)
      : offsets.reverse().find((offset) => offset <= from);
  return next ?? from;
}
