/*
 * Renders sample cards and checks that no element around a button is accessible as a whole. This
 * is the rule that `cardRole` keeps for cards that hold another control.
 */
import { render, screen } from '@testing-library/react-native';
import { type ReactElement } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { ReceiptsList, SubmittedTripCard } from '../approvals';
import * as data from '../catalogue/samples';
import { BusDetailCard, CabDetailCard } from '../itinerary';
import {
  FlightPreferenceCard,
  HotelFarePlanCard,
  HotelPreferenceCard,
  TravellerSelection,
} from '../planning';

test.each<[string, ReactElement]>([
  ['a request', <SubmittedTripCard key="" {...data.submittedTripCardProps} />],
  ['receipts', <ReceiptsList key="" {...data.receiptsListProps} />],
  ['a bus', <BusDetailCard key="" {...data.busDetailCardProps} />],
  ['a cab', <CabDetailCard key="" {...data.cabDetailCardProps} />],
  ['a flight to prefer', <FlightPreferenceCard key="" {...data.flightPreferenceCardProps} />],
  ['a hotel to prefer', <HotelPreferenceCard key="" {...data.hotelPreferenceCardProps} />],
  ['a room to choose', <HotelFarePlanCard key="" {...data.hotelFarePlanProps} />],
  ['passengers', <TravellerSelection key="" {...data.travellerSelectionProps} />],
])('screen readers reach the buttons on the card of %s', (_, card) => {
  render(<GestureHandlerRootView>{card}</GestureHandlerRootView>);
  // `getAllByRole` throws if it finds nothing, so a card without buttons fails here and does not
  // pass with an empty loop.
  const buttons = screen.getAllByRole('button');
  for (const button of buttons) {
    // On phones, screen readers skip the controls inside an accessible element.
    for (let around = button.parent; around; around = around.parent) {
      // Only host elements have a string as their type. Components are skipped, because their
      // `accessible` prop is just an input and may not reach the screen. The walk starts at the
      // parent, so the button's own flag does not count.
      expect(typeof around.type === 'string' && around.props.accessible).toBeFalsy();
    }
  }
});
