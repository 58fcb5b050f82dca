/*
 * Checks the gallery by its rendered pictures, its preloading, its callbacks and its jump back to
 * the start. Each swipe is a pair of made-up scroll events, which pass through `PictureStrip` into
 * the gallery's own arithmetic. The mocks are shared by all tests.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Image } from 'expo-image';
import { FlatList } from 'react-native';
import { HotelImageGallery, type HotelImageGalleryProps } from './HotelImageGallery';

// In tests every view has the size 0, so the real list would render no pictures.
jest.mock('@shopify/flash-list', () => ({
  FlashList: jest.requireActual('react-native').FlatList,
}));

const windowWidth = 400;
const pitch = 300;

const preload = jest.spyOn(Image, 'prefetch').mockResolvedValue(true);
const scrollToOffset = jest.spyOn(FlatList.prototype, 'scrollToOffset');
const onPreloadComplete = jest.fn();
const runOnGalleryScroll = jest.fn();

// Clears only the recorded calls. The mocked result of `prefetch` stays, so no test loads a real
// picture.
beforeEach(() => jest.clearAllMocks());

const pictures = Array.from({ length: 12 }, (_, index) => `${index}.jpg`);

const gallery = (props: Partial<HotelImageGalleryProps>) => (
  <HotelImageGallery
    imageWidth={298}
    onPreloadComplete={onPreloadComplete}
    runOnGalleryScroll={runOnGalleryScroll}
    {...props}
  />
);

const strip = () => screen.getByTestId(/container-hotelImageGallery$/);

/** The scroll event after a swipe that ends with this picture in the middle. */
const restAt = (picture: number, count: number) => ({
  nativeEvent: {
    contentOffset: { x: Math.max(0, picture * pitch + (pitch - windowWidth) / 2) },
    contentSize: { width: count * pitch },
    layoutMeasurement: { width: windowWidth },
  },
});

function swipeTo(picture: number, count: number) {
  // Both events are needed, because the strip ignores an end without a beginning.
  fireEvent(strip(), 'momentumScrollBegin', restAt(picture, count));
  fireEvent(strip(), 'momentumScrollEnd', restAt(picture, count));
}

// With 12 pictures, the swipe to index 1 rests at offset 250. The right edge is then 650 / 300 =
// 2.17 pictures in, so index 2 is the last visible one and 4 to 7 are preloaded. The mark moves to
// 9, and the swipe to index 7 brings 10 and 11. With 4 pictures nothing is left to preload, but
// completion is still reported.
test.each([
  { count: 3, ahead: [], completions: 0 },
  { count: 4, ahead: [[]], completions: 1 },
  { count: 5, ahead: [['4.jpg']], completions: 1 },
  {
    count: 12,
    ahead: [
      ['4.jpg', '5.jpg', '6.jpg', '7.jpg'],
      ['10.jpg', '11.jpg'],
    ],
    completions: 1,
  },
])('preloads $count pictures in steps', ({ count, ahead, completions }) => {
  render(gallery({ hotelImages: pictures.slice(0, count) }));
  for (let picture = 1; picture < count; picture++) swipeTo(picture, count);

  expect(preload.mock.calls).toEqual(ahead.map((addresses) => [addresses]));
  expect(onPreloadComplete).toHaveBeenCalledTimes(completions);
  expect(runOnGalleryScroll).toHaveBeenCalledTimes(count - 1);
});

test('preloads nothing if all is preloaded, and ignores the end of a scroll that never began', () => {
  render(gallery({ hotelImages: pictures, ispreloadComplete: true }));
  fireEvent(strip(), 'momentumScrollEnd', restAt(1, 12));
  expect(runOnGalleryScroll).not.toHaveBeenCalled();

  swipeTo(1, 12);
  expect(runOnGalleryScroll).toHaveBeenCalledTimes(1);
  expect(preload).not.toHaveBeenCalled();
});

test('scrolls back and preloads again for another hotel', () => {
  const { rerender } = render(gallery({ id: 1, hotelImages: pictures }));
  // The strip has not moved yet, so the new id causes no jump.
  rerender(gallery({ id: 2, hotelImages: pictures }));
  expect(scrollToOffset).not.toHaveBeenCalled();

  swipeTo(1, 12);
  rerender(gallery({ id: 3, hotelImages: pictures }));
  expect(scrollToOffset).toHaveBeenCalledWith({ offset: 0, animated: false });

  // The new id has reset the mark to 3. If it were still 9, this swipe would preload nothing.
  swipeTo(1, 12);
  expect(preload).toHaveBeenCalledTimes(2);
});

test('shows a placeholder if there are no pictures, and shows two equal pictures twice', () => {
  const { rerender } = render(gallery({}));
  expect(screen.getAllByRole('image')).toHaveLength(1);

  // Keys include the index, so equal addresses do not clash.
  rerender(gallery({ hotelImages: ['same.jpg', 'same.jpg'] }));
  expect(screen.getAllByRole('image')).toHaveLength(2);
});
