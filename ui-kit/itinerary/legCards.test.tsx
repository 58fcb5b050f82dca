/*
 * Renders the itinerary cards with small invented bookings and checks what a user can see and
 * press: which rows a leg has and in what order, how its dates and the end of its header are
 * chosen, and which callbacks still run on a greyed-out card. The cards are rendered whole, so
 * these tests also cover the shared parts below them, such as `LegRows`, `LegDates` and
 * `PhoneRow`.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { type ComponentProps } from 'react';
import { BusItineraryCard } from './bus/BusItineraryCard';
import { CabDetailCard } from './cab/CabDetailCard';
import { HotelDetailCard } from './hotel/HotelDetailCard';
import { HotelItineraryCard } from './hotel/HotelItineraryCard';
import { TrainItineraryCard } from './train/TrainItineraryCard';

/**
 * Taken from the component itself, so a case whose prop has the wrong type does not compile.
 */
type BusCard = ComponentProps<typeof BusItineraryCard>;

const remarks = { title: 'Remarks', text: 'Change of plans' };
/**
 * `LegRows` shows plain remarks only if the card has both the remarks and this action.
 */
const mayReadRemarks = [{ type: 'VIEW_REMARKS' }];
const day = { date: '22', month: 'Nov', year: '22' };

/** Returns the test ids of the rows on a leg's card, and of the actions below the rows. */
const rows = () =>
  screen.queryAllByTestId(/^subTripInfo_|^actionItinerary:/).map(({ props }) => props.testID);

// Each case lists the exact rows from top to bottom. Cancellation charges win over modification
// charges, so ₹600 and ₹300 together give one row, and that row needs no `VIEW_REMARKS`. In the
// case with everything, CANCEL comes out before RESCHEDULE although it is passed after it and is
// disabled, and `VIEW_REMARKS` adds a row but no button.
test.each<[string, BusCard, string[]]>([
  ['remarks that may not be read', { remarks }, []],
  ['remarks', { remarks, actions: mayReadRemarks }, ['subTripInfo_Remarks']],
  [
    'both charges, and no remarks',
    { cancellationCharges: '₹600', modificationCharges: '₹300' },
    ['subTripInfo_CancellationCharges'],
  ],
  ['an empty list of policy reasons', { outOfPolicyReasons: [] }, []],
  [
    'everything, with the actions in reverse order',
    {
      remarks,
      showInfo: true,
      notificationText: 'Delayed',
      outOfPolicyReasons: ['Too late'],
      actions: [...mayReadRemarks, { type: 'RESCHEDULE' }, { type: 'CANCEL', disabled: true }],
    },
    [
      'subTripInfo_BusPolicy',
      'subTripInfo_Remarks',
      'subTripInfo_NotificationText',
      'actionItinerary:CANCEL',
      'actionItinerary:RESCHEDULE',
    ],
  ],
  ['a bar that is switched off', { actions: [{ type: 'CANCEL' }], actionDisabled: true }, []],
])('the rows below a leg with %s', (_, inputs, expected) => {
  render(<BusItineraryCard bookingDetails={day} {...inputs} />);
  expect(rows()).toEqual(expected);
});

// `PolicyRow` puts no `greyedOut` in its payload, while the remarks row passes on the card's
// `reduceOpacity`. That is why only the remarks stop reacting.
test('on a greyed-out card the reasons and actions still work, the remarks do not', async () => {
  const onSubTripInfoPress = jest.fn();
  const onActionPress = jest.fn();
  const cancel = { type: 'CANCEL', name: 'Cancel' };
  render(
    <BusItineraryCard
      bookingDetails={day}
      reduceOpacity
      remarks={remarks}
      outOfPolicyReasons={['Too late']}
      actions={[...mayReadRemarks, cancel]}
      onActionPress={onActionPress}
      onSubTripInfoPress={onSubTripInfoPress}
    />,
  );
  await userEvent.press(screen.getByTestId('subTripInfo_Remarks'));
  // Both rows report to the same mock, so this check has to come before the press on the policy
  // row.
  expect(onSubTripInfoPress).not.toHaveBeenCalled();
  await userEvent.press(screen.getByTestId('subTripInfo_BusPolicy'));
  expect(onSubTripInfoPress).toHaveBeenCalledWith(
    'BusPolicy',
    expect.objectContaining({ outOfPolicyReasons: ['Too late'], reasonsList: [] }),
  );
  await userEvent.press(screen.getByText('Cancel'));
  expect(onActionPress).toHaveBeenCalledWith(cancel);
});

// `End` tries the status, then the sold-out tag, then the text. The shared leg has all three, so
// each case proves that one of them beats those after it. The first case also passes NO_SHOW, yet
// expects the booking's own CANCELLED to be shown.
test.each<[string, BusCard, string]>([
  ['the status of the booking', { showStatus: true, status: 'NO_SHOW' }, 'Cancelled'],
  ['the sold-out tag', {}, 'Sold out'],
])('a header ends with %s, not with the time slot', (_, inputs, end) => {
  const leg = { ...day, busBookingStatus: 'CANCELLED', isSoldOut: true, slotDetail: 'Evening' };
  render(<BusItineraryCard bookingDetails={leg} {...inputs} />);
  expect(screen.getByText(end)).toBeTruthy();
  expect(screen.queryByText('Evening')).toBeNull();
});

// A train that arrives on the day it leaves shows one date, although `LegDates` itself does not
// merge equal days. Within a month the name is written once, after both days; from Dec to Jan each
// day keeps its own month and year.
test.each([
  [day, day, "22 Nov'22"],
  [day, { ...day, date: '23' }, "22 - 23 Nov'22"],
  [{ ...day, month: 'Dec' }, { date: '1', month: 'Jan', year: '23' }, "22 Dec'22 - 1 Jan'23"],
])('the dates of a train, %j to %j', (departureDate, arrivalDate, expected) => {
  render(<TrainItineraryCard bookingDetails={{ departureDate, arrivalDate }} />);
  expect(screen.getByText(expected)).toBeTruthy();
});

test('a stay shows its month once, and a press on its shortlist reports the right action', async () => {
  const onActionPress = jest.fn();
  // Listed after the action that asks for a choice, but `LegRows` prefers it when both are
  // enabled, so the box shows this name and reports this object. Without `showInfo` there would be
  // no box.
  const view = { type: 'VIEW_SHORTLISTED_HOTEL_TRIPS', name: '2 hotels chosen' };
  render(
    <HotelItineraryCard
      bookingDetails={{ checkIn: { ...day, date: '8' }, checkOut: day }}
      showInfo
      actions={[{ type: 'SHORTLIST_HOTEL_TRIPS', name: 'Choose a hotel' }, view]}
      onActionPress={onActionPress}
    />,
  );
  expect(screen.getByText("8-22 Nov'22")).toBeTruthy();
  await userEvent.press(screen.getByText('2 hotels chosen'));
  expect(onActionPress).toHaveBeenCalledWith(view);
});

// `lastCall` is undefined if the mock was never called, so the greyed-out case expects no call.
// Otherwise the callback gets the country code and the number joined by a space.
test.each([
  [false, ['+91 0000000000']],
  [true, undefined],
])("a press on a driver's number, greyed out: %s", async (reduceOpacity, call) => {
  const onPhoneNumberClicked = jest.fn();
  const onCardPress = jest.fn();
  render(
    <CabDetailCard
      bookingDetails={{
        ...day,
        vehicleDetails: [
          { driverName: 'Kabir Rao', driverPhone: '0000000000', countryCode: '+91' },
        ],
      }}
      reduceOpacity={reduceOpacity}
      onCardPress={onCardPress}
      onPhoneNumberClicked={onPhoneNumberClicked}
    />,
  );
  await userEvent.press(screen.getByText('+91 0000000000'));
  await userEvent.press(screen.getByText('Kabir Rao'));
  expect(onPhoneNumberClicked.mock.lastCall).toEqual(call);
  // Checked before the next press, which does open the card, even when it is greyed out.
  expect(onCardPress).not.toHaveBeenCalled();
  await userEvent.press(screen.getByText('Vehicle details'));
  expect(onCardPress).toHaveBeenCalledTimes(1);
});

test('the details of a stay appear when the caller removes their toggle', () => {
  const item = { paymentMode: 'Company card' };
  render(<HotelDetailCard item={{ ...item, enableViewMoreButton: true }} />);
  expect(screen.queryByText('Company card')).toBeNull();
  // Updates the mounted card instead of rendering a new one, so the test covers the change from
  // hidden to shown.
  screen.rerender(<HotelDetailCard item={{ ...item, enableViewMoreButton: false }} />);
  // `toBeVisible` also checks the opacity. The details must be opaque here, although the animation
  // that fades them in has not run.
  expect(screen.getByText('Company card')).toBeVisible();
});
