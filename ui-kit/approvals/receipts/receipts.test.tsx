/*
 * Checks how the receipt views behave towards their callers: which tiles can be deleted, which
 * indexes the handlers get, when lists scroll and when the viewer reports a page. The components
 * are rendered for real and driven by presses, scroll events and a fixed clock, and the assertions
 * compare whole call lists, so extra calls fail as well. Most callbacks are mocks; the test of
 * quick taps needs a stateful host instead, because the list must really shrink between taps.
 */
import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { receiptListViewProps, swiperProps } from '../../catalogue/samples/approvals';
import { DP } from '../../theme/dp';
import { ReceiptListView } from './ReceiptListView';
import { ReceiptsList } from './ReceiptsList';
import { Swiper } from './Swiper';

/**
 * Several tests share this mock. Clearing the calls before each test lets them count from zero.
 */
const onPress = jest.fn();
beforeEach(() => jest.clearAllMocks());

/**
 * The plain URL and the object below are the two forms that a receipt can take.
 */
const address = 'https://pictures.example/1.jpg';
const file = { name: 'IMG.jpg', uri: address };

// The columns are the test's name, the receipts, the extra props and the expected number of remove
// buttons.
test.each([
  ['a lone receipt that stays', [address], { onPressAddMore: onPress, firstItemDelete: false }, 0],
  ['a lone receipt', [address], { onPressAddMore: onPress }, 1],
  ['equally named pictures', [file, file], { onPressAddMore: onPress, firstItemDelete: false }, 2],
  ['read-only receipts', [file, address], {}, 0],
])('%s: only deletable receipts have a remove button', async (_, receipts, inputs, deletable) => {
  const onImagePress = jest.fn();
  const onPressDelete = jest.fn();
  const callbacks = { onImagePress, onPressDelete };
  render(<ReceiptsList receipts={receipts} type="image" {...inputs} {...callbacks} />);
  const last = receipts.length - 1;
  // Pressing the last tile gives index 1 in the rows with two receipts, so a handler that always
  // got 0 would be noticed.
  await userEvent.press(screen.getByTestId(`receipt-image-${last}`));
  expect(onImagePress.mock.calls).toEqual([[receipts[last], last]]);

  const buttons = screen.queryAllByTestId('removeIcon');
  expect(buttons).toHaveLength(deletable);
  // The receipts never change here, so the count does not drop and `useDeletion` lets even quick
  // taps through.
  for (const button of buttons) await userEvent.press(button);
  expect(onPressDelete.mock.calls).toEqual(buttons.map((__, index) => [index]));
  // Still one call, from the tile itself: pressing a remove button must not press the tile around
  // it.
  expect(onImagePress).toHaveBeenCalledTimes(1);
});

// Sizes are cut to whole thousands, not rounded: 1999 gives "1 KB". A size of 0 shows no text at
// all.
test.each([
  [140000, '140 KB'],
  [1999, '1 KB'],
  [999, '0 KB'],
  [0, undefined],
])('a file of %i bytes', (size, expected) => {
  render(<ReceiptListView data={[{ id: 1, name: 'Taxi', size }]} type="list" />);
  expect(screen.queryByText(/KB/)?.props.children).toBe(expected);
  expect(screen.getByText('Selected file')).toBeTruthy();
  expect(screen.queryByRole('button', { name: /^Remove/ })).toBeNull();
});

test.each(['image', 'list'])('a list of the type "%s" scrolls to the newest receipt', (type) => {
  // Phones report the size of the content before the size of any row.
  const scrollToEnd = jest.spyOn(ScrollView.prototype, 'scrollToEnd');
  render(<ReceiptListView data={[file, file]} type={type} />);
  expect(scrollToEnd).not.toHaveBeenCalled();
  // `fireEvent` climbs from the remove button to the nearest ancestor that handles the event, so
  // the test needs no id for the list.
  fireEvent(screen.getAllByLabelText(/^Remove/)[0]!, 'contentSizeChange', 900, 900);
  expect(scrollToEnd).toHaveBeenCalledTimes(1);
});

test.each([
  ['before', ReceiptListView],
  ['after', ReceiptsList],
])('two quick taps delete only one receipt, %s the upload', (_, List) => {
  function Host() {
    const [receipts, setReceipts] = useState(['A', 'B', 'C'].map((name) => ({ ...file, name })));
    // Deletes by index from the list of the current render. A second tap on the same spot would
    // therefore hit the next receipt.
    const onPressDelete = (place: number) =>
      setReceipts(receipts.filter((__, index) => index !== place));
    // The two components name their list differently, so the host passes it as both `data` and
    // `receipts`.
    const inputs = { data: receipts, receipts, type: 'list', onPressDelete };
    return <List {...inputs} onPressAddMore={onPress} />;
  }
  render(<Host />);
  const tap = () => fireEvent.press(screen.getAllByLabelText(/^Remove/)[0]!);
  // With the clock frozen, both taps happen at the same moment. The first removes A and leaves two
  // receipts; the second must leave B alone.
  const now = jest.spyOn(Date, 'now').mockReturnValue(1e12);
  tap();
  tap();
  expect(screen.getAllByLabelText(/^Remove/)).toHaveLength(2);
  // One second later the tap counts as a new one and removes B, which is now the first receipt.
  now.mockReturnValue(1e12 + 1000);
  tap();
  expect(screen.queryByText('B')).toBeNull();
  now.mockRestore();
});

test('"Add another" still works while it is dimmed', async () => {
  render(<ReceiptListView {...receiptListViewProps} onScanAgainPress={onPress} />);
  await userEvent.press(screen.getByText('Add another'));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('the viewer reports each receipt in view once, as soon as there are receipts', () => {
  const viewer = { ...swiperProps, count: 2, updateView: onPress };
  // With an empty list there is no page to report yet. The rerender brings the sample's receipts,
  // and the viewer then starts at index 2.
  render(<Swiper {...viewer} itemData={{ ...viewer.itemData, receipts: [] }} />);
  expect(onPress).not.toHaveBeenCalled();
  screen.rerender(<Swiper {...viewer} />);
  const scrollTo = (pages: number) => {
    const size = { width: DP.match_width, height: 100 };
    const offset = { x: pages * DP.match_width, y: 0 };
    fireEvent.scroll(screen.getByTestId('receipts'), {
      nativeEvent: { contentOffset: offset, contentSize: size, layoutMeasurement: size },
    });
  };
  expect(onPress.mock.calls).toEqual([[2]]);
  // Positions 2 and 2.4 still belong to page 2, which has been reported. 2.6 is nearer to page 3
  // and gives the one new call; 3 repeats that page and adds none.
  for (const pages of [2, 2.4, 2.6, 3]) scrollTo(pages);
  expect(onPress.mock.calls).toEqual([[2], [3]]);
});
