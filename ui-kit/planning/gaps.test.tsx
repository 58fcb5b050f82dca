/*
 * Renders cards, lists and sheets with data that has gaps, and compares all the text on the screen
 * with a list. Each row of the table names what is missing, gives the component and lists the
 * texts that must remain. Leftovers such as a lone separator or the word "null" therefore fail the
 * test, just as a crash does.
 */
import { render, screen } from '@testing-library/react-native';
import { type ReactElement } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { FlightFarePlanCard } from './booking/FlightFarePlanCard';
import { MealAddOn } from './booking/MealAddOn';
import { TravellerSelection } from './booking/TravellerSelection';
import { BusSearchResultCard } from './buses/BusSearchResultCard';
import { BusStop } from './buses/BusStop';
import { FlightFilter } from './filters/FlightFilter';
import { QuickLinks } from './filters/QuickLinks';
import { FlightDetails } from './flights/FlightDetails';
import { FlightPreferenceCard } from './flights/FlightPreferenceCard';
import { FlightSearchResultCard } from './flights/FlightSearchResultCard';
import { HotelPreferenceCard } from './hotels/HotelPreferenceCard';
import { BusSeatSelection } from './seats/BusSeatSelection';
import { SeatSelection } from './seats/SeatSelection';

/** The server sends null in place of an entry that it has lost. */
const lost = null as never;
/**
 * Fills handlers that the components require. No row presses anything.
 */
const ignore = () => {};

/**
 * Has no date, airport name or terminal. The time must appear without " | " and the country
 * without ", ", because `FlightDetails` joins only what is there.
 */
const delhi = { time: '06:30 PM', airport: { airportCode: 'DEL', countryName: 'India' } };

// The order of `texts` counts: it is the order in which the texts appear in the rendered tree. For
// `FlightDetails`, the stop in Delhi gives "DEL", "06:30 PM" and "India", the second stop gives
// only "Mon", and the lost segment gives nothing.
test.each<{ missing: string; component: ReactElement; texts: string[] }>([
  {
    missing: 'the price of a fare and some of its terms',
    component: <FlightFarePlanCard planDetails={[lost, { title: 'Meals', value: 'Free' }]} />,
    texts: ['Meals', 'Free'],
  },
  {
    missing: 'the price of a meal',
    component: <MealAddOn isLcc data={{ description: 'Biryani', price: null }} onPress={ignore} />,
    texts: ['Biryani'],
  },
  {
    missing: 'passengers',
    component: (
      <TravellerSelection
        travellersInfo={[lost, { passengerId: '1', fullName: 'Asha' }]}
        onClick={ignore}
      />
    ),
    texts: ['Asha'],
  },
  {
    missing: 'quick links',
    component: <QuickLinks quickLinks={[lost, { key: '1', value: 'Cheapest' }]} />,
    texts: ['Cheapest'],
  },
  {
    missing: 'flights, the date of a stop and the airport of another',
    component: (
      <FlightDetails flightItineraries={[{ source: delhi, destination: { date: 'Mon' } }, lost]} />
    ),
    texts: ['DEL', '06:30 PM', 'India', 'Mon'],
  },
  {
    missing: 'the date of a bus stop',
    component: <BusStop data={{ busTime: '18:30' }} onPress={ignore} />,
    texts: ['18:30'],
  },
  {
    missing: 'the arrival and the seats of a bus',
    component: <BusSearchResultCard item={{ departureTime: '18:30', arrivalTime: null }} />,
    texts: ['18:30'],
  },
  {
    missing: 'the departure and the number of a flight',
    component: <FlightSearchResultCard flightInfo={{ arrivalTime: '20:20' }} />,
    texts: ['20:20'],
  },
  {
    missing: 'all of a flight',
    component: <FlightPreferenceCard flightInfo={{}} />,
    texts: ['Tap to set preference'],
  },
  {
    missing: 'pictures and the rating of a hotel',
    component: <HotelPreferenceCard item={{ hotelImages: [lost], colleaguesCount: 5 }} />,
    texts: ['Tap to set preference'],
  },
  {
    missing: 'prices and lists of a filter',
    component: <FlightFilter filterData={{ priceData: lost }} onApply={ignore} />,
    texts: [
      'Filters',
      'Clear all',
      'Departure from ',
      'Arrival at ',
      'Show out of policy flights',
      'Apply',
    ],
  },
  {
    missing: 'the seats of a cabin',
    component: (
      <SeatSelection
        data={lost}
        listColumns={lost}
        seatPassengerMap={{}}
        activePassenger={{ passengerId: '1' }}
        activeStoppage={0}
        onSeatPress={ignore}
      />
    ),
    texts: ['FRONT', 'BACK'],
  },
  {
    missing: 'the fare of a seat',
    component: (
      <BusSeatSelection
        data={[[{ type: 'SEAT', name: '7', available: true, baseFare: null }]]}
        seatPassengerMap={{}}
        seatSize={32}
        seatContainerWidth={300}
        onSeatPress={ignore}
      />
    ),
    texts: ['Driver cabin'],
  },
])('without $missing, only the rest is shown', ({ component, texts }) => {
  // The filter sheet and others may use gestures, which need this root view. It adds no text of
  // its own, so one wrapper serves all rows.
  render(<GestureHandlerRootView>{component}</GestureHandlerRootView>);
  // The pattern needs at least one character, so texts that render empty are left out. `children`
  // can be a single value or an array of parts. Wrapping and flattening it treats both alike, and
  // `join` turns null and undefined parts into empty strings.
  const shown = screen.queryAllByText(/./).map(({ props }) => [props.children].flat().join(''));
  // Compares the whole list, so a text too many fails just like a missing one.
  expect(shown).toEqual(texts);
});
