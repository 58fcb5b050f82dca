import { glide } from './glide';

/** A press is a swipe if the mouse moves at least this many pixels. */
const slack = 10;

interface Press {
  strip: HTMLElement;
  x: number;
  y: number;
  /** Scroll position at the start of the swipe. Undefined until the press becomes a swipe. */
  offset?: number;
  snaps?: boolean;
}

let press: Press | undefined;
/**
 * True after a swipe. The browser then sends a click, which must not press the element under the
 * mouse.
 */
let wasSwipe = false;

/**
 * Lets the user drag everything that scrolls sideways with the mouse, because browsers only allow
 * this with a finger. A second call has no effect, because browsers ignore a listener that is
 * already registered.
 */
export function swipeByMouse() {
  document.addEventListener('pointerdown', pressed);
  document.addEventListener('pointermove', moved);
  document.addEventListener('pointerup', released);
  document.addEventListener('pointercancel', released);
  document.addEventListener('dragstart', keepInPlace);
  document.addEventListener('selectstart', keepInPlace);
  document.addEventListener('click', swallow, { capture: true });
}

function pressed({ pointerType, button, target, clientX: x, clientY: y }: PointerEvent) {
  wasSwipe = false;
  const strip = pointerType === 'mouse' && button === 0 && stripAround(target as HTMLElement);
  press = strip ? { strip, x, y } : undefined;
}

/** Returns the element around `target` that a finger would scroll sideways. */
function stripAround(target: HTMLElement): HTMLElement | undefined {
  if (target.matches('input, textarea, select')) return undefined;
  for (let element: HTMLElement | null = target; element; element = element.parentElement) {
    const { touchAction, overflowX } = getComputedStyle(element);
    if (touchAction === 'none' || touchAction === 'pan-y') return undefined;
    const isWider = element.scrollWidth > element.clientWidth;
    if (isWider && (overflowX === 'auto' || overflowX === 'scroll')) return element;
  }
  return undefined;
}

function moved({ clientX, clientY, pointerId, buttons }: PointerEvent) {
  // No button is pressed any more, because the user released it outside the window.
  if (buttons === 0) press = undefined;
  if (!press) return;
  const { strip, x, y } = press;
  const distance = x - clientX;
  if (press.offset === undefined) {
    if (Math.abs(distance) < Math.max(slack, Math.abs(y - clientY))) return;
    wasSwipe = true;
    press.offset = strip.scrollLeft;
    press.snaps = getComputedStyle(strip).scrollSnapType !== 'none';
    strip.style.scrollSnapType = 'none';
    strip.setPointerCapture(pointerId);
  }
  strip.scrollLeft = press.offset + distance;
}

function released() {
  const { strip, offset, snaps } = press ?? {};
  press = undefined;
  if (strip && offset !== undefined && snaps) {
    glide(strip, strip.scrollLeft, strip.scrollLeft - offset);
  }
}

/** During a press in a strip, the browser must not drag a picture or select texts. */
function keepInPlace(event: Event) {
  if (press) event.preventDefault();
}

function swallow(event: MouseEvent) {
  // `detail` is 0 if the user pressed a key and not the mouse. The key must still work after a
  // swipe.
  if (!wasSwipe || event.detail === 0) return;
  event.preventDefault();
  event.stopPropagation();
}
