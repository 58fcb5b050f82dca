/*
 * Builds the seat grid for a sample of the seat selection, 28 rows of 7 cells. `cellAt` derives
 * each cell from its row and column, and the short lists of places hold the exceptions.
 */
import { type ComponentProps } from 'react';
import { type SeatSelection } from '../../../planning/seats/SeatSelection';
import { writesWith } from '../../log';

type Cell = ComponentProps<typeof SeatSelection>['data'][number][number];

const ROWS = 28;
const COLUMNS = [0, 1, 2, 3, 4, 5, 6];
const AISLE = 3;

/** Free seats as "row:column". All others are taken. */
const free = ['0:0', '0:1', '0:2', '0:4', '0:5', '0:6', '21:5'];
/**
 * Free seats that keep the grey colour of the taken ones.
 */
const pale = ['0:5', '0:6'];
const missing = ['1:0', '1:1', '1:5', '1:6'];

/**
 * The aisle test comes first, so column 3 is an aisle in each row. Place '0:6' gets the code '1F',
 * which is the key of the passenger in `seatPassengerMap`.
 */
function cellAt(row: number, column: number): Cell {
  const place = `${row}:${column}`;
  if (column === AISLE) return { type: 'AISLE' };
  if (missing.includes(place)) return { type: 'NO_SEAT' };
  const isSeatAvailable = free.includes(place);
  return {
    type: 'SEAT',
    code: place === '0:6' ? '1F' : '1A',
    price: 999,
    isSeatAvailable,
    colorCode: isSeatAvailable && !pale.includes(place) ? '#C3E1FF' : '#F5F5F5',
  };
}

export const seatSelectionsProps: ComponentProps<typeof SeatSelection> = {
  listColumns: ['A', 'B', 'C', '', 'D', 'E', 'F'],
  activeStoppage: 0,
  activePassenger: { passengerId: '1', fullName: 'Asha Verma' },
  seatPassengerMap: { '1F': { fullName: 'Ravi Menon' } },
  data: Array.from({ length: ROWS }, (_, row) => COLUMNS.map((column) => cellAt(row, column))),
  onSeatPress: writesWith('On seat select'),
};
