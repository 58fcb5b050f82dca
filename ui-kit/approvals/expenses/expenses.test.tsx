/*
 * Tests the expense components through what a user can see and press: which handler a press
 * reaches, and which texts appear for given counts, limits and positions. The two mocks are shared
 * by the tests and cleared before each one, so call counts start at zero. Sheets are rendered
 * through `renderSheet`, the other components directly.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { type ReactElement } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { expenseApprovalCardProps, expenseCardProps } from '../../catalogue/samples/approvals';
import { stopLetter } from '../parts/StopMark';
import { ClaimFilter } from './ClaimFilter';
import { ExpenseApprovalCard } from './ExpenseApprovalCard';
import { ExpenseApprovalHeader } from './ExpenseApprovalHeader';
import { ExpenseCard } from './ExpenseCard';
import { ExpensePolicySheet } from './ExpensePolicySheet';
import { LocationInputBox } from './LocationInputBox';
import { MonthFilter } from './MonthFilter';
import { MonthPicker } from './MonthPicker';
import { StopsDetail } from './StopsDetail';

const onPress = jest.fn();
const onOther = jest.fn();
beforeEach(() => jest.clearAllMocks());

/**
 * Components of react-native-gesture-handler need this root view above them.
 */
const renderSheet = (sheet: ReactElement) =>
  render(<GestureHandlerRootView>{sheet}</GestureHandlerRootView>);

/**
 * Collects the texts in the order of the tree. `children` can be one value or an array, so it is
 * flattened and joined: `[2, ' claims']` becomes '2 claims'.
 */
const texts = () =>
  screen.queryAllByTestId(/^FText-/).map(({ props }) => [props.children].flat().join(''));

// Each case passes its query as a function, because `screen` has nothing to search until the test
// has rendered the card.
test.each<[string, ReactElement, () => ReturnType<typeof screen.getByText>]>([
  [
    'link to the receipts',
    <ExpenseCard key="1" {...expenseCardProps} onPress={onPress} onViewReceipt={onOther} />,
    () => screen.getByText(' View receipts'),
  ],
  [
    'checkbox that looks disabled',
    <ExpenseApprovalCard
      key="2"
      item={{ ...expenseApprovalCardProps.item, approverActionDisabled: true }}
      onPress={onPress}
      _onPressCheckbox={onOther}
    />,
    () => screen.getByRole('checkbox'),
  ],
])('a press on the %s does not press the card', async (_, card, control) => {
  render(card);
  await userEvent.press(control());
  expect(onOther).toHaveBeenCalledTimes(1);
  expect(onPress).not.toHaveBeenCalled();
  // This press proves that the card's own handler works. Without it, the check for no calls above
  // would also pass for a card that never reacts.
  await userEvent.press(screen.getByText('The Copper Ladle'));
  expect(onPress).toHaveBeenCalledTimes(1);
});

// A total of 0 takes the singular, like 1. The amount of 99.2 is expected as ₹100, so a fraction
// of a rupee is rounded up.
test.each([
  [0, 'Total 0 claim'],
  [1, 'Total 1 claim'],
  [2, 'Total 2 claims'],
])('%i claims of a month', (total, expected) => {
  render(<ExpenseApprovalHeader userDetails={{ total, month: "Mar '22", amount: 99.2 }} />);
  expect(screen.getByText(expected)).toBeTruthy();
  expect(screen.getByText('₹100')).toBeTruthy();
});

// With 4 stops, 4 - 2 = 2 lie between the ends and are folded into '2 stops'. With 3 stops, the
// single one between is still drawn. The last letter comes from the position in the whole route,
// so 6 stops end with F.
test.each([
  [0, ''],
  [1, 'A'],
  [2, 'A B'],
  [3, 'A B C'],
  [4, 'A 2 stops D'],
  [6, 'A 4 stops F'],
])('the short card of a drive with %i stops', (count, expected) => {
  render(<StopsDetail.Card data={Array.from({ length: count }, () => ({ name: 'Pune' }))} />);
  const marks = texts().filter((text) => text !== 'Pune');
  expect(marks.join(' ')).toBe(expected);
});

// Letters continue like spreadsheet columns: index 25 is Z, 26 is AA, and 52 = 2 × 26 is BA.
test.each([
  [25, 'Z'],
  [26, 'AA'],
  [52, 'BA'],
])('the letter of stop %i', (index, letter) => expect(stopLetter(index)).toBe(letter));

// An empty field asks for another stop only from index 2 on, because a route needs a start and one
// stop in any case.
test.each([
  [0, '', 'Start'],
  [1, '', 'Stop'],
  [3, '', 'Add a stop'],
  [3, 'Pune', 'Stop'],
])('field %i with "%s" is called "%s"', (index, value, label) => {
  render(<LocationInputBox index={index} value={value} />);
  expect(screen.getByTestId(`pickerField:${label}`)).toBeTruthy();
});

/**
 * Four months, so that one lies after the chip at index 2.
 */
const months = ['Oct', 'Sep', 'Jun', 'May'].map((name) => ({ name, isSelected: name === 'Oct' }));

test('the third month opens the list of all months, the others call `onMonthChange`', async () => {
  render(<MonthPicker data={months} onMonthChange={onPress} onMorePress={onOther} />);
  await userEvent.press(screen.getByText('Jun'));
  // One call with an empty argument list: the press event is not passed on.
  expect(onOther.mock.calls).toEqual([[]]);
  await userEvent.press(screen.getByText('May'));
  // `toBe` compares identity, so the picker must report the caller's own object and not a copy.
  expect(onPress.mock.lastCall[0]).toBe(months[3]);
});

test('the sheet of months reports the pressed month', async () => {
  renderSheet(<MonthFilter data={months} onItemPress={onPress} />);
  await userEvent.press(screen.getByRole('radio', { name: 'Sep' }));
  expect(onPress).toHaveBeenCalledWith({ name: 'Sep', isSelected: false });
  expect(screen.getByRole('radio', { name: 'Oct' })).toBeChecked();
});

// 'Food' is chosen and then cleared, so it must be reported as not selected, while the two types
// pressed afterwards stay selected.
test('chosen expense types are reported only by "Apply", as copies', async () => {
  const data = ['Food', 'Fuel', 'Hotel'].map((name) => ({ key: name, name, isSelected: false }));
  renderSheet(<ClaimFilter data={data} onPressApply={onPress} />);
  await userEvent.press(screen.getByText('Food'));
  await userEvent.press(screen.getByText('Clear all'));
  await userEvent.press(screen.getByText('Fuel'));
  await userEvent.press(screen.getByRole('checkbox', { name: 'Hotel' }));
  expect(onPress).not.toHaveBeenCalled();
  await userEvent.press(screen.getByText('Apply'));
  expect(onPress).toHaveBeenCalledWith([
    { key: 'Food', name: 'Food', isSelected: false },
    { key: 'Fuel', name: 'Fuel', isSelected: true },
    { key: 'Hotel', name: 'Hotel', isSelected: true },
  ]);
  expect(data.some(({ isSelected }) => isSelected)).toBe(false);
});

// In the last case `expenseLimit` is set but both cells are dashes, because the mileage table
// reads other fields.
test.each([
  [false, { expenseLimit: 1234.5, noReceiptLimit: 0 }, ['₹1,235', '₹0']],
  [false, {}, ['-', '-']],
  [true, { entitlementAmount: 7.5, maxTravelLimit: 0 }, ['₹7.5/km', '0km']],
  [true, { expenseLimit: 5 }, ['-', '-']],
])('limits of the policy, for drives: %s, %j', (isMileageEntitlement, limits, expected) => {
  renderSheet(
    <ExpensePolicySheet
      isMileageEntitlement={isMileageEntitlement}
      tableData={[{ value: 'Car', ...limits }]}
    />,
  );
  // The last two texts are the limit cells of the only data row. The title, the head cells and
  // 'Car' come before them.
  expect(texts().slice(-2)).toEqual(expected);
});
