import { type ComponentProps } from 'react';
import { type BusSeatSelection } from '../../../planning/seats/BusSeatSelection';
import { filler } from '../../filler';
import { writesWith } from '../../log';
import { lowerBerth } from './lowerBerth';

export const busSeatSelectionProps: ComponentProps<typeof BusSeatSelection> = {
  seatSize: 32,
  seatContainerWidth: 300,
  activePassenger: { passengerId: '1', fullName: 'Kabir Rao', gender: 'M' },
  seatPassengerMap: {
    '1': { fullName: `Asha Verma ${filler(40)}` },
    '24': { fullName: 'hello world' },
    '18': { fullName: 'Testing' },
  },
  data: lowerBerth,
  onSeatPress: writesWith('On seat select'),
};
