/*
 * Tests the trip cards, the approver's buttons and the chain of approvers by the texts that they
 * render. Most checks compare the whole ordered list of texts, so an extra, missing or moved text
 * makes them fail. The tables add single fields to a small base trip or to default props. The
 * later tests press controls and check which callback receives what.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { submittedTripCardProps } from '../../catalogue/samples/approvals';
import { ApproverChain } from './ApproverChain';
import { ManagerActions } from './ManagerActions';
import { ReceivedCard } from './ReceivedCard';
import { SubmittedTripCard } from './SubmittedTripCard';
import { TripListingCard } from './TripListingCard';

const trip = { masterTripId: 'TP962KDG', title: 'Pune', tripStartDate: 'Mon', tripEndDate: 'Tue' };
/**
 * The tests of the cards share this mock. The test of the bell expects that it was not called, so
 * no earlier test may press a card unless the mock is cleared in between.
 */
const onCardPress = jest.fn();

const approve = { type: 'APPROVE', name: 'Approve' };
const deny = { type: 'DENY', name: 'Reject' };
const view = { type: 'VIEW_DETAILS', name: 'View details' };
/**
 * It has no name, so the texts "Request for modification" and "Notify" expected below cannot come
 * from the action.
 */
const modify = { type: 'REQUEST_MODIFICATION' };

/** Returns the texts on the screen, in order. A text inside another text is listed twice. */
const texts = () => screen.getAllByTestId(/^FText-/).map(({ props }) => [props.children].join(''));

// The order of the actions matters in this table: "View details" is expected when it comes before
// "Approve", but not when it comes after. Rejecting and approving together give one joined text,
// with "Reject" first although the action comes second.
test.each([
  [[approve, deny], ['Reject/Approve']],
  [[approve], ['Approve']],
  [
    [view, approve],
    ['View details', 'Approve'],
  ],
  [[approve, view], ['Approve']],
  [undefined, []],
])('a received request with the actions %j ends with the labels %j', (actions, labels) => {
  render(<ReceivedCard item={{ ...trip, actions }} onCardPress={onCardPress} />);
  // Adding 3 skips the dates and the two texts that follow them, so that only the labels at the
  // end of the card are compared.
  expect(texts().slice(texts().indexOf('Mon - Tue') + 3)).toEqual(labels);
});

// Three legs give no count, while five give "+2". Four travellers give the first name and " +3"
// for the others.
test.each([
  [[], 3, ['Traveler(s):  None', '']],
  [['Asha'], 3, ['Traveler(s):  ', 'Asha']],
  [['Asha', 'Ravi', 'Dev', 'Tara'], 5, ['+2', 'Traveler(s):  ', 'Asha', ' +3']],
])('a trip of %j with %i legs', (travellers, legs, shown) => {
  const subTripsIcon = Array.from({ length: legs }, () => ({ key: 'BUS' }));
  // `actionsDisabled` removes the label for the details, which would otherwise be one more text in
  // the list.
  const item = { ...trip, travellers, subTripsIcon, actionsDisabled: true };
  render(<TripListingCard item={item} onCardPress={onCardPress} />);
  expect(texts().filter((text) => !['Pune', 'Mon - Tue'].includes(text))).toEqual(shown);
});

test('the card of a trip leaves out missing data', () => {
  render(
    <ReceivedCard item={{ masterTripId: '', tripStartDate: 'Mon' }} onCardPress={onCardPress} />,
  );
  expect(screen.getByText('Mon')).toBeTruthy();
  // The pattern " - " finds a separator that is left over when the end date is missing.
  expect(texts().join('')).not.toMatch(/null|undefined| - /);
});

test('two quick presses on the bell send one reminder and do not open the card', async () => {
  // Fake timers keep the two presses close together, even if the test runs slowly.
  jest.useFakeTimers();
  const onActionPress = jest.fn();
  const inputs = { ...submittedTripCardProps, onCardPress, onActionPress };
  render(<SubmittedTripCard {...inputs} />);
  const bell = screen.getByRole('button', { name: 'Send Reminder' });
  await userEvent.press(bell);
  await userEvent.press(bell);
  // Comparing the list of calls checks the number of calls and their arguments together.
  expect(onActionPress.mock.calls).toEqual([
    [{ masterTripId: 'TP962KDG', actionType: 'SEND_REMINDER' }],
  ]);
  expect(onCardPress).not.toHaveBeenCalled();

  // This label has no press handler of its own, so the press reaches the card around it.
  await userEvent.press(screen.getByText('View options'));
  expect(onCardPress).toHaveBeenCalledWith({ masterTripId: 'TP962KDG', isSBT: false });
});

const hint = 'Incl GST & Fees';
const notify = ['Request for modification', 'Notify'];

// Each row has a name, the props that differ from the defaults, and the expected texts. An amount
// of 0 removes the price and also the hint about taxes. A sold-out leg replaces the price and the
// approval with a request for modification.
test.each<[string, Partial<Parameters<typeof ManagerActions>[0]>, string[]]>([
  ['nothing to decide', { actions: [view] }, []],
  [
    'a sold-out leg',
    { actions: [approve], isSubTripSoldOut: true },
    ['Sold', 'Request modification'],
  ],
  ['one decision', { actions: [approve] }, ['Sold', '₹9', hint, 'Approve']],
  [
    'all',
    { actions: [approve, deny, modify] },
    [...notify, 'Sold', '₹9', hint, 'Reject', 'Approve'],
  ],
  ['no price', { actions: [deny], amount: 0 }, ['Sold', 'Reject']],
])("the approver's buttons with %s", (_, inputs, shown) => {
  // `inputs` comes last, so a row can replace the default message or amount, as the row with
  // `amount: 0` does.
  render(<ManagerActions msg={{ type: 'INFO', value: 'Sold' }} amount="₹9" {...inputs} />);
  // The first row expects no texts. `getAllByTestId` would throw there, while `queryAllByTestId`
  // returns an empty array.
  expect(screen.queryAllByTestId(/^FText-/).map(({ props }) => props.children)).toEqual(shown);
});

test('"View" shows the approvers and disappears', async () => {
  const onViewPress = jest.fn();
  const data = [{ managerName: 'Meera Joshi' }];
  render(<ApproverChain title="Status" data={data} showViewButton onViewPress={onViewPress} />);
  expect(screen.queryByText('Meera Joshi')).toBeNull();
  await userEvent.press(screen.getByText('View'));
  // One call with an empty list of arguments: the press event is not passed on to the caller.
  expect(onViewPress.mock.calls).toEqual([[]]);
  expect(screen.getByText('Meera Joshi')).toBeTruthy();
  expect(screen.queryByText('View')).toBeNull();
});

// `rerender` keeps the mounted component and its state, so this checks that the names follow the
// changed prop without a press on "View".
test('hidden approvers appear when the caller removes the button', () => {
  const data = [{ managerName: 'Meera Joshi' }];
  render(<ApproverChain title="Status" data={data} showViewButton />);
  screen.rerender(<ApproverChain title="Status" data={data} />);
  expect(screen.getByText('Meera Joshi')).toBeTruthy();
});
