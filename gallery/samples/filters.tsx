/*
 * Builds the gallery entries for the flight, hotel and bus filters, the quick links and the room
 * sheet. Sample props go through inForms, with extra forms for sparse data. Scrolled adds a hotel
 * filter that is moved from outside, through its ref.
 */
import {
  BusFilters,
  data,
  FlightFilter,
  HotelFilter,
  QuickLinks,
  SelectRoomSheet,
} from '@tarvilo/ui-kit';
import { useRef, type ComponentRef } from 'react';
import { Button } from 'react-native';
import { RatingStar } from '../../ui-kit/icons/status';
import { inForms } from '../forms';
import { type Samples } from '../sample';
import { State } from '../State';

const { busFilterProps: bus, flightFilterProps: flight, hotelFilterProps: hotel } = data;

/** The lowest and the highest price differ by less than a step of the slider. */
const onePrice = {
  minLimit: 5000,
  maxLimit: 5050,
  granularity: 100,
  minValue: 5000,
  maxValue: 5050,
};

/**
 * Covers three looks of a link: selected, with an icon, and plain.
 */
const links = [
  { key: 'price', value: 'Price', selected: true },
  { key: 'rating', value: 'Rating', icon: <RatingStar width={16} height={16} /> },
  { key: 'nonstop', value: 'Non stop' },
  { key: 'morning', value: 'Morning' },
];

/**
 * The buttons call methods on the filter's handle, which is null until the filter has mounted,
 * hence the optional calls.
 */
function Scrolled() {
  const sheet = useRef<ComponentRef<typeof HotelFilter>>(null);
  return (
    <State name="Scrolled to its localities by the caller">
      <Button title="Localities" onPress={() => sheet.current?.scrollToLocality()} />
      <Button title="Stars" onPress={() => sheet.current?.scrollToStarRating()} />
      <HotelFilter {...hotel} ref={sheet} />
    </State>
  );
}

/**
 * With few options, the flight filter gets an empty stop list, while the bus filter gets prices
 * and nothing else.
 */
export const filters: Samples = {
  FlightFilter: inForms(FlightFilter, flight, {
    'One knob': { showSingleKnob: true },
    'With very few options': { filterData: { priceData: onePrice, stop: [] } },
  }),

  // The function that inForms returns is called at once, so that its output can stand beside
  // Scrolled in one entry.
  HotelFilter: () => (
    <>
      {inForms(HotelFilter, hotel)()}
      <Scrolled />
    </>
  ),

  BusFilters: inForms(BusFilters, bus, {
    'With very few options': { filterData: { priceData: onePrice } },
  }),

  QuickLinks: () => (
    <>
      <State name="With links, and a filter in use">
        <QuickLinks
          quickLinks={links}
          isFilterApplied
          onQuickLinkSelect={(item) => console.log(item.key)}
        />
      </State>
      <State name="The button alone">
        <QuickLinks />
      </State>
    </>
  ),

  SelectRoomSheet: inForms(SelectRoomSheet, data.selectRoomSheetProps, {
    'Two rooms': { roomData: [2, 3] },
  }),
};
