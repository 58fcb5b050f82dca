import { AnalyticsEventsStack } from '@tarvilo/base';
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { FlatList } from 'react-native';
import { appReducer } from '#/state/app/slice';
import { profileReducer } from '#/state/profile/slice';
import { getPDPDataSuccess, pdpReducer } from '#/state/property/slice';
import { openStore } from '#test/store';
import PdpGallery from './PdpGallery';

const pictures = (count: number) => ({
  baseUrl: 'https://pictures.example.in/',
  images: Array.from({ length: count }, (_, index) => ({ url: `${index}.jpg` })),
});

function openGallery(tabHeaderName?: string) {
  jest.useFakeTimers();
  jest.spyOn(console, 'dir').mockImplementation();
  const events = jest.spyOn(AnalyticsEventsStack, 'log').mockReset();
  const app = openStore({ appReducer, pdpReducer, profileReducer });
  app.store.dispatch(
    getPDPDataSuccess({ images: { Outside: pictures(1), Rooms: pictures(3), Pool: pictures(2) } }),
  );
  app.drawScreen('PdpGallery', PdpGallery, { tabHeaderName });
  screen
    .getAllByRole('tab')
    .forEach((tab, index) =>
      fireEvent(tab, 'layout', { nativeEvent: { layout: { x: 90 * index, width: 90 } } }),
    );
  const scroll = (y: number) =>
    fireEvent.scroll(screen.UNSAFE_getByType(FlatList), { nativeEvent: { contentOffset: { y } } });
  const settle = () => act(() => jest.advanceTimersByTime(500));
  const selected = () =>
    within(screen.getByRole('tab', { selected: true })).getByText(/./).props['children'];
  const told = () => events.mock.calls.map(([event]) => event.eventAttributes['action']);
  return { told, scroll, settle, selected };
}

const [outside, rooms, pool] = ['Outside', 'Rooms', 'Pool'];

test('the selected tab follows the list, but not while the list scrolls to a pressed tab', () => {
  const { scroll, selected, settle, told } = openGallery();
  settle();
  expect([selected(), told()]).toEqual([outside, []]);

  fireEvent.press(screen.getAllByRole('tab')[2]!);
  scroll(400);
  scroll(1000);
  expect(selected()).toBe(pool);
  settle();
  scroll(400);
  expect(selected()).toBe(rooms);
  expect(told()).toEqual(['Pool Images Viewed', 'Rooms Images Viewed']);
});

test.each([
  ['the pictures of a room', 'Pool', pool, ['Pool Images Viewed']],
  ['its beginning for a room without any', 'Attic', outside, []],
])('opens at %s', (_, title, tab, events) => {
  const { selected, settle, told } = openGallery(title);
  expect(selected()).toBe(outside);
  settle();
  expect([selected(), told()]).toEqual([tab, events]);
});
