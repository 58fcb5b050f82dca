import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { createRef } from 'react';
import { ScrollableTabBar, type ScrollableTabBarHandle } from './ScrollableTabBar';

const titles = ['Rooms', 'Food', 'Pool', 'Rooms'];
const onTabClick = jest.fn();
const handle = createRef<ScrollableTabBarHandle>();

const bar = (data: string[]) => (
  <ScrollableTabBar ref={handle} data={data} startingIndex={1} onTabClick={onTabClick} />
);

const tabs = () => screen.getAllByRole('tab');
const selected = () => tabs().findIndex((tab) => tab.props['accessibilityState']?.selected);

function layOut(index: number) {
  fireEvent(tabs()[index]!, 'layout', { nativeEvent: { layout: { x: 100 * index, width: 80 } } });
}

beforeEach(() => {
  onTabClick.mockClear();
  render(bar(titles));
});

test('selects and reports the starting tab as soon as it has a position', () => {
  expect(selected()).toBe(-1);
  titles.forEach((_, index) => layOut(index));
  expect(selected()).toBe(1);
  expect(onTabClick.mock.calls).toEqual([[1]]);
});

test('the starting tab is not selected again when its width changes', async () => {
  layOut(1);
  await userEvent.press(tabs()[2]!);
  layOut(1);
  expect(selected()).toBe(2);
  expect(onTabClick.mock.calls).toEqual([[1], [2]]);
});

test('selects all tabs with a title one by one, and reports them only if asked to', () => {
  act(() => handle.current?.scrollToTab('Rooms'));
  expect(selected()).toBe(3);
  expect(onTabClick).not.toHaveBeenCalled();

  act(() => handle.current?.scrollToTab('Rooms', true));
  expect(onTabClick.mock.calls).toEqual([[0], [3]]);
});

test('keeps the titles that it gets first, but not an empty list', () => {
  screen.rerender(bar(['Other']));
  expect(tabs()).toHaveLength(4);

  screen.unmount();
  render(bar([]));
  screen.rerender(bar(titles));
  expect(tabs()).toHaveLength(4);
});
