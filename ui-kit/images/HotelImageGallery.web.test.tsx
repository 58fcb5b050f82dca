/*
 * Checks the browser gallery without real layout: the tests set scroll positions and sizes by hand
 * and move fake timers forward. They read the addresses of the `img` elements to see which
 * pictures the strip draws. The scroll speed measured in `afterFling` is module state, so it
 * outlasts a single test.
 */
import { act } from 'react';
import { HotelImageGallery } from './HotelImageGallery';

const placeholderAddress = 'placeholder.svg';
// In browser builds the bundler turns an imported picture into a record with a `uri`.
const placeholder = { uri: placeholderAddress } as unknown as number;

const width = 400;
const pitch = 300;
const hotelImages = Array.from({ length: 9 }, (_, index) => `${index}.jpg`);
const runOnGalleryScroll = jest.fn();

jest.useFakeTimers();
Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

const page = document.createElement('main');
const { createRoot } = jest.requireActual('react-dom/client');
let root: ReturnType<typeof createRoot>;

beforeEach(() => {
  root = createRoot(page);
});
afterEach(() => act(() => root.unmount()));

function show(id: number, folder = '') {
  act(() =>
    root.render(
      <HotelImageGallery
        id={id}
        imageWidth={pitch - 2}
        hotelImages={hotelImages.map((name) => folder + name)}
        placeHolderImage={placeholder}
        runOnGalleryScroll={runOnGalleryScroll}
      />,
    ),
  );
}

const pictures = () => Array.from(page.querySelectorAll('img'));

const drawn = () =>
  pictures()
    .map((image) => image.getAttribute('src'))
    .filter((address) => address !== placeholderAddress);

function strip(): Element {
  return page.querySelector('[role=group]')!;
}

function scrollTo(offset: number) {
  // The offset must be writable, because a new hotel sets it back to 0.
  Object.defineProperties(strip(), {
    scrollLeft: { value: offset, configurable: true, writable: true },
    scrollWidth: { value: hotelImages.length * pitch, configurable: true },
    offsetWidth: { value: width, configurable: true },
  });
  act(() => void strip().dispatchEvent(new Event('scroll')));
}

test('renders only pictures near the middle one, and reports the end of a swipe once', () => {
  show(1);
  expect(drawn()).toEqual(['0.jpg', '1.jpg']);

  // The events are 20 ms apart, and each restarts the timer that reports the end, so nothing is
  // reported on the way.
  for (let offset = 50; offset <= 850; offset += 50) {
    scrollTo(offset);
    act(() => void jest.advanceTimersByTime(20));
  }
  expect(runOnGalleryScroll).not.toHaveBeenCalled();

  act(() => void jest.runAllTimers());
  expect(runOnGalleryScroll).toHaveBeenCalledTimes(1);
  // 850 / 300 rounds to 3, and two pictures are drawn on each side of it.
  expect(drawn()).toEqual(['1.jpg', '2.jpg', '3.jpg', '4.jpg', '5.jpg']);

  show(2);
  expect(strip().scrollLeft).toBe(0);
  expect(drawn()).toEqual(['0.jpg', '1.jpg']);
});

test('renders one picture while the list scrolls fast, and the next one when it slows down', () => {
  // `afterFling` listens on the document, so the list must be attached to it.
  const list = document.body.appendChild(document.createElement('div'));
  const scrollList = (top: number, timeStamp: number) => {
    list.scrollTop = top;
    const event = Object.defineProperty(new Event('scroll'), 'timeStamp', { value: timeStamp });
    act(() => void list.dispatchEvent(event));
  };
  show(1);
  scrollList(0, 1000);
  scrollList(250, 1100);
  // 500 pixels in 200 ms are 2500 per second, above the limit of 1500. The event at 1100 came too
  // early to be measured.
  scrollList(500, 1200);
  show(3, '3/');
  expect(drawn()).toEqual(['3/0.jpg']);

  act(() => void jest.advanceTimersByTime(120));
  expect(drawn()).toEqual(['3/0.jpg', '3/1.jpg']);

  scrollList(1000, 9000);
  // Now 100 pixels in 200 ms are 500 per second, so the neighbour is drawn at once.
  scrollList(1100, 9200);
  show(4, '4/');
  expect(drawn()).toEqual(['4/0.jpg', '4/1.jpg']);
});

test('shows the placeholder if a picture fails', () => {
  show(1);
  // The placeholder comes first in the page, before the picture itself.
  const [behind, failing] = pictures();
  act(() => void failing!.dispatchEvent(new Event('error')));
  expect(page.contains(failing!)).toBe(false);
  expect(page.contains(behind!)).toBe(true);
  expect(behind!.getAttribute('src')).toBe(placeholderAddress);
});
