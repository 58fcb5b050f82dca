/*
 * Uses the kit as an app would, with the app's own record types, and checks that records go in and
 * come back whole. The first table presses something in each component and reads a field of the
 * record that the callback returns. `Trip` then joins the flight card to its sheets, so that the
 * arguments of a press become the props of a sheet. The last table renders records with null
 * fields and looks for a text that must still appear. Much of the checking happens in the types,
 * before a test runs.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState, type ComponentProps, type ReactElement } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import {
  AddOnsInfo,
  BusFilters,
  BusSearchResultCard,
  BusSeatSelection,
  BusStop,
  CheaperFareInfo,
  ClaimFilter,
  FlightFilter,
  FlightItineraryCard,
  FlightSearchResultCard,
  type HotelDetailCard,
  HotelFilter,
  HotelSearchResultCard,
  InclusionSheet,
  MealAddOn,
  MonthPicker,
  OtherDetails,
  PolicyInfo,
  PriceBreakupSheet,
  ReceiptsList,
  RemarksInfo,
  SeatSelection,
  TravelersDetails,
  TravellerSelection,
} from '.';

// Typical records of an app that uses the kit. They have ids that the kit does not know, and null
// where the server sends no value. If the kit does not accept them, the type check fails.

interface Bus {
  busId: number;
  busOperator: string;
  seatsLeft: number | null;
}
interface Flight {
  fareKey: string;
  airlineName: string;
  price: string | null;
}
/**
 * `id` can be null while `hotelId` is set, so the press test tells hotels apart by `hotelId`.
 */
interface Hotel {
  hotelId: number;
  id: string | null;
  hotelName: string;
  starRating: number | null;
  hotelImages: string[] | null;
}
interface Meal {
  mealId: number;
  mealType: string;
  description: string;
  price: number | null;
}
/**
 * `id` can be null here too. The tests read `hits` to see that a choice came back with all its
 * fields.
 */
interface Choice {
  key: string;
  id: string | null;
  name: string;
  isSelected: boolean | null;
  hits: number;
}
/**
 * The four limits are plain numbers. If there is no price range, the whole object is null, as
 * `priceData` in `Choices` allows.
 */
interface Prices extends Record<'minLimit' | 'maxLimit' | 'minValue' | 'maxValue', number> {
  granularity: number;
  currency: string;
}
/**
 * One type serves the flight, bus and hotel filters. Each of them gets all the lists, and its test
 * reads back one: `stop`, `busType` or `localities`.
 */
interface Choices {
  priceData: Prices | null;
  stop: Choice[] | null;
  busType: Choice[] | null;
  localities: Choice[] | null;
}
/**
 * The same record goes into `BusSeatSelection` and `SeatSelection`, so it has to satisfy both.
 */
interface Seat {
  type: string;
  seatKey: number;
  name: string | null;
  code: string | null;
  price: number | null;
  available: boolean;
  isSeatAvailable: boolean;
}
interface Passenger {
  passengerId: string;
  fullName: string;
  gender: string | null;
  employeeNumber: number;
}
/**
 * The user type can be missing in two ways: the object is null, or its `key` and `value` are. The
 * record `ravi` takes the second way.
 */
interface Traveller {
  employeeNumber: number;
  fullName: string;
  corporateUserType: Record<'key' | 'value', string | null> | null;
}
interface Action {
  type: string;
  name: string | null;
  disabled: boolean | null;
}
interface Status {
  key: string;
  value: string;
  textColor: string | null;
}
interface Receipt {
  id: string | null;
  name: string;
  expenseNumber: number;
}

/**
 * In the records of the press table, the field that the callback reports is 7, whether it is
 * called `busId`, `seatKey` or `hits`. One assertion therefore fits all the rows.
 */
const bus: Bus = { busId: 7, busOperator: 'Monsoon Travels', seatsLeft: null };
const flight: Flight = { fareKey: '7', airlineName: 'Skylark Air', price: null };
const hotel: Hotel = {
  hotelId: 7,
  id: null,
  hotelName: 'Lake View',
  starRating: null,
  hotelImages: null,
};
const meal: Meal = { mealId: 7, mealType: 'PAID', description: 'Biryani', price: null };
const seat: Seat = {
  type: 'SEAT',
  seatKey: 7,
  name: '1A',
  code: '1A',
  price: null,
  available: true,
  isSeatAvailable: true,
};
const asha: Passenger = { passengerId: '1', fullName: 'Asha', gender: null, employeeNumber: 7 };
const choice: Choice = { key: '1', id: null, name: 'Non stop', isSelected: null, hits: 7 };
const receipt: Receipt = { id: null, name: 'Dinner', expenseNumber: 7 };
const ravi: Traveller = {
  employeeNumber: 8,
  fullName: 'Ravi',
  corporateUserType: { key: null, value: null },
};
const approved: Status = { key: 'APPROVED', value: 'Approved', textColor: null };
const viewRemarks: Action = { type: 'VIEW_REMARKS', name: null, disabled: null };
const choices: Choices = {
  priceData: null,
  stop: [choice],
  busType: [choice],
  localities: [choice],
};

const open = jest.fn();
/**
 * The optional chaining turns an empty selection into `open(undefined)`, which fails the
 * comparison with 7 instead of throwing inside the callback.
 */
const openChoice = (chosen?: Choice) => open(chosen?.hits);

// The callbacks declare the app's type for their argument, such as `found: Bus`, so the props of
// the kit must accept a handler for that type. In the rows with "Apply" nothing is selected first:
// the filter must hand back the choices it was given, even with `isSelected` null.
test.each<{ press: string | RegExp; screen: ReactElement }>([
  {
    press: 'Monsoon Travels',
    screen: <BusSearchResultCard item={bus} onCardPress={(found: Bus) => open(found.busId)} />,
  },
  {
    press: 'Select room',
    screen: (
      <HotelSearchResultCard item={hotel} onCardPress={(found: Hotel) => open(found.hotelId)} />
    ),
  },
  {
    press: 'Biryani',
    screen: <MealAddOn data={meal} onPress={(chosen: Meal) => open(chosen.mealId)} />,
  },
  {
    press: 'Non stop',
    screen: (
      <MonthPicker
        data={[choice]}
        onMonthChange={(month: Choice) => openChoice(month)}
        onMorePress={open}
      />
    ),
  },
  {
    press: 'Apply',
    screen: <ClaimFilter data={[choice]} onPressApply={([first]: Choice[]) => openChoice(first)} />,
  },
  {
    press: 'Apply',
    screen: (
      <FlightFilter filterData={choices} onApply={({ stop }: Choices) => openChoice(stop?.[0])} />
    ),
  },
  {
    press: 'Apply',
    screen: (
      <BusFilters
        filterData={choices}
        onApply={({ busType }: Choices) => openChoice(busType?.[0])}
      />
    ),
  },
  {
    press: 'Apply',
    screen: (
      <HotelFilter
        filterData={choices}
        onApply={({ localities }: Choices) => openChoice(localities?.[0])}
      />
    ),
  },
  {
    press: 'Dinner',
    screen: (
      <ReceiptsList
        receipts={[receipt]}
        onImagePress={(pressed: Receipt) => open(pressed.expenseNumber)}
      />
    ),
  },
  {
    press: /^1A/,
    screen: (
      <BusSeatSelection
        data={[[seat]]}
        seatPassengerMap={{}}
        activePassenger={asha}
        seatSize={32}
        seatContainerWidth={300}
        onSeatPress={(chosen: Seat) => open(chosen.seatKey)}
      />
    ),
  },
  {
    press: /^1A/,
    screen: (
      <SeatSelection
        data={[[seat]]}
        listColumns={['A']}
        seatPassengerMap={{}}
        activePassenger={asha}
        activeStoppage={0}
        onSeatPress={(chosen: Seat) => open(chosen.seatKey)}
      />
    ),
  },
])("a press on $press returns the app's own record", ({ press, screen: drawn }) => {
  render(<GestureHandlerRootView>{drawn}</GestureHandlerRootView>);
  // `queryByText` returns null if no text matches, and the search then goes on by accessibility
  // label. `getByLabelText` comes last because it throws, which reports an element that neither
  // search finds. The pattern `/^1A/` allows a label that goes on after the seat name.
  fireEvent.press(screen.queryByText(press) ?? screen.getByLabelText(press));
  // Compares the whole argument list, so a second argument to `open` would fail, too.
  expect(open.mock.lastCall).toEqual([7]);
});

/**
 * Taken from the card's own prop, so a change to what the card reports shows up here as a type
 * error. `NonNullable` removes the undefined of an optional prop, because `Parameters` needs a
 * function type.
 */
type InfoPress = NonNullable<ComponentProps<typeof FlightItineraryCard>['onSubTripInfoPress']>;

/**
 * A press on a row of the flight card opens a sheet. The sheet gets only the data that the row
 * reports.
 */
function Trip() {
  // Holds the arguments of the last press as a tuple. `Partial` permits the empty tuple at the
  // start, where `type` is undefined and no sheet is drawn.
  const [[type, details], setPress] = useState<Partial<Parameters<InfoPress>>>([]);
  return (
    <>
      <FlightItineraryCard
        showPreBookingCard
        tripRequest={{ price: '₹4,500', cheaperFare: 900, mealCount: 2, isOutOfPolicy: true }}
        actions={[viewRemarks]}
        status={approved}
        remarks={{ title: 'Remarks', text: 'An aisle seat, please' }}
        outOfPolicyReasons={['Above the limit']}
        onSubTripInfoPress={(...press) => setPress(press)}
      />
      {type === 'AddOns' ? <AddOnsInfo {...details} /> : null}
      {type === 'CheaperFare' ? <CheaperFareInfo {...details} /> : null}
      {type === 'Remarks' ? <RemarksInfo {...details} /> : null}
      {type === 'FlightPolicy' ? (
        <PolicyInfo title={details?.title} reasons={details?.outOfPolicyReasons} />
      ) : null}
    </>
  );
}

// The expected texts follow from the props in `Trip`: `mealCount` 2 gives "2 meal(s) added", and
// `cheaperFare` 900 gives "₹900".
test.each([
  ['AddOns', '2 meal(s) added'],
  ['CheaperFare', 'Flight cheaper by ₹900 not selected due to'],
  ['Remarks', 'An aisle seat, please'],
  ['FlightPolicy', 'Above the limit'],
])('the sheet of the row "%s" accepts the data that the row reports', (row, text) => {
  render(<Trip />, { wrapper: GestureHandlerRootView });
  fireEvent.press(screen.getByTestId(`subTripInfo_${row}`));
  // `getByText` throws on two matches, so the text must not stand on the card as well as in the
  // sheet.
  expect(screen.getByText(text)).toBeVisible();
});

/**
 * Typed as the `item` of the hotel card. Its fields are passed on to `InclusionSheet` and
 * `TravelersDetails` below, so the type check also proves that the sheets accept what the card
 * holds.
 */
const stay: ComponentProps<typeof HotelDetailCard>['item'] = {
  inclusions: null,
  travellers: [ravi],
};
const answer = { fieldName: 'Purpose', fieldValue: null, fieldType: { key: 'TEXT' } };

// `TravelersDetails` appears twice, because title and data can be null independently: once the
// name of the traveller must remain, once the title.
test.each<[string, ReactElement]>([
  ['Skylark Air', <FlightSearchResultCard key="" flightInfo={flight} />],
  ['Ring road', <BusStop key="" data={{ name: 'Ring road', address: null }} onPress={open} />],
  ['Inclusions', <InclusionSheet key="" data={stay.inclusions} />],
  ['Ravi', <TravelersDetails key="" title={null} data={stay.travellers} isGuestEnabled />],
  ['Travellers', <TravelersDetails key="" title="Travellers" data={null} />],
  ['Purpose', <OtherDetails key="" data={[answer]} />],
  ['Asha', <TravellerSelection key="" travellersInfo={[asha]} onClick={open} />],
  [
    'Total amount',
    <PriceBreakupSheet
      key=""
      data={{ flightBreakup: null, hotelBreakup: null, grandTotal: 900 }}
    />,
  ],
])('"%s" is shown although other fields are null', (text, component) => {
  render(component, { wrapper: GestureHandlerRootView });
  expect(screen.getByText(text)).toBeVisible();
});
