import { type ComponentProps } from 'react';
import { type BusSeatSelection } from '../../../planning/seats/BusSeatSelection';

type Item = ComponentProps<typeof BusSeatSelection>['data'][number][number];

/** Colours of the seats, from the front of the bus to its back. */
const shades = [
  { colourCode: '#EBF4FF', names: ['24', '25', '1', '2', '3', '4', '5', '6'] },
  { colourCode: '#C3E1FF', names: ['26', '7', '8', '9', '10'] },
  { colourCode: '#87C2FF', names: ['27', '11', '12', '13', '14'] },
];
const darkest = '#6CB5FF';

/** A `row` goes from the front of the bus to its back. Row 0 is on the right side. */
const place = (type: string, name: string, row: number, column: number): Item => {
  const isSeat = type === 'SEAT';
  return {
    available: true,
    column: String(column),
    doubleBirth: false,
    baseFare: isSeat ? 200 : 450,
    taxesAndFees: isSeat ? 10 : 22.5,
    ladiesSeat: false,
    length: type === 'VERTICAL_SLEEPER' ? '2' : '1',
    malesSeat: false,
    name,
    reservedForSocialDistancing: false,
    row: String(row),
    width: type === 'HORIZONTAL_SLEEPER' ? '2' : '1',
    zIndex: '0',
    colourCode: shades.find(({ names }) => names.includes(name))?.colourCode ?? darkest,
    seatType: 'AC_SLEEPER',
    isOutOfPolicy: !isSeat,
    type,
  };
};

const empty = (length: number): Item[] => Array.from({ length }, () => ({ type: 'EMPTY_SPACE' }));

const seats = (names: string[], row: number) =>
  names.map((name, column) => place('SEAT', name, row, column));

/** The lower deck of a bus: sleepers at the left, an aisle, seats, and sleepers across the back. */
export const lowerBerth: Item[][] = [
  ['24', '25', '26', '27', '28', '29', '30'].flatMap((name, index) => [
    place('VERTICAL_SLEEPER', name, 3, 2 * index),
    { type: 'NO_SEAT' },
  ]),
  [...empty(13), place('SEAT', '17', 2, 13)],
  [...seats(['2', '3', '6', '7', '10', '11', '14', '16', '31'], 1), ...empty(5)],
  [
    ...seats(['1', '4', '5', '8', '9', '12', '13', '15', '23'], 0),
    ...['18', '19', '20', '21', '22'].map((name, index) =>
      place('HORIZONTAL_SLEEPER', name, 0, 9 + index),
    ),
  ],
];
