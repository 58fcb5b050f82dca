import { BusSeatSelection, data, SeatSelection, TravellerSelection } from '@tarvilo/ui-kit';
import { useState, type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { inForms } from '../forms';
import { type Samples } from '../sample';
import { State } from '../State';

type Passenger = ComponentProps<typeof TravellerSelection>['travellersInfo'][number];

const { busSeatSelectionProps: bus, seatSelectionsProps: flight } = data;

const passengers: Passenger[] = [
  { passengerId: '1', fullName: 'Asha Verma', gender: 'F', placeholder: 'Select seat' },
  { passengerId: '2', fullName: 'Ravi Menon', gender: 'M', placeholder: 'Select seat' },
];

const noSeat = { info: undefined, price: undefined, seatDetails: undefined, seatInfo: undefined };

/** Gives each tapped seat to the active passenger, because the seat maps leave this to the app. */
function useBooking() {
  const [travellers, setTravellers] = useState(passengers);
  const [activeId, setActiveId] = useState('1');
  const active = travellers.find(({ passengerId }) => passengerId === activeId)!;
  const change = (id: string, changes: Partial<Passenger>) =>
    setTravellers(travellers.map((one) => (one.passengerId === id ? { ...one, ...changes } : one)));
  const give = (changes: Partial<Passenger>) => change(activeId, changes);
  const holders = Object.fromEntries(travellers.map((one) => [one.info ?? '', one]));
  const strip = (
    <TravellerSelection
      travellersInfo={travellers.map((one) => ({ ...one, isSelected: one === active }))}
      onClick={(id, isRemoval) => (isRemoval ? change(id, noSeat) : setActiveId(id))}
    />
  );
  return { active, give, holders, strip };
}

const cabin = flight.data.map((row, rowIndex) =>
  row.map((cell, column) => ({
    ...cell,
    code: cell.code && `${rowIndex + 1}${flight.listColumns[column]}`,
    price: rowIndex % 3 ? 1450 : 0,
    isSeatAvailable: (rowIndex + column) % 4 > 0,
    colorCode: (rowIndex + column) % 4 > 0 ? '#C3E1FF' : '#F5F5F5',
  })),
);

function FlightInUse() {
  const { active, give, holders, strip } = useBooking();
  return (
    <State name="In use: seats are given to the passengers">
      {strip}
      <View style={styles.window}>
        <SeatSelection
          {...flight}
          data={cabin}
          seatPassengerMap={holders}
          activePassenger={active}
          onSeatPress={({ code, toolTip }) =>
            give({
              info: code,
              price: String(toolTip.seatPrice),
              seatDetails: [{ seatInfo: { toolTip } }],
            })
          }
        />
      </View>
    </State>
  );
}

/** In each lane, the first seat is for women, the second one for men, the third one is taken. */
const deck = bus.data.map((lane) =>
  lane.map((item, place) => ({
    ...item,
    ladiesSeat: place === 0,
    malesSeat: place === 1,
    available: place !== 2,
  })),
);

function BusInUse() {
  const { active, give, holders, strip } = useBooking();
  return (
    <State name="In use, with places for women, for men, and taken ones">
      {strip}
      <View style={styles.window}>
        <BusSeatSelection
          {...bus}
          data={deck}
          seatPassengerMap={holders}
          activePassenger={active}
          onSeatPress={({ name, toolTip }) =>
            give({ info: name, price: `₹${toolTip.seatPrice}`, seatInfo: { toolTip } })
          }
        />
      </View>
    </State>
  );
}

export const seats: Samples = {
  SeatSelection: () => (
    <>
      <FlightInUse />
      {inForms(SeatSelection, flight, {
        'A narrow cabin': {
          listColumns: ['A', '', 'D', 'E'],
          data: cabin.slice(0, 3).map((row) => [row[0]!, row[3]!, row[4]!, row[5]!]),
        },
        'A wide cabin': {
          listColumns: ['A', 'B', 'C', '', 'D', 'E', 'F', 'G', '', 'H', 'J', 'K'],
          data: cabin.slice(0, 3).map((row) => [...row, row[0]!, row[3]!, ...row.slice(4)]),
        },
      })()}
    </>
  ),
  BusSeatSelection: () => (
    <>
      <BusInUse />
      {inForms(BusSeatSelection, bus)()}
    </>
  ),
};

const styles = StyleSheet.create({ window: { height: 480 } });
