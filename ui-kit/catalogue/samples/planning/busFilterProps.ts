import { type ComponentProps } from 'react';
import { type BusFilters } from '../../../planning/filters/BusFilters';
import { cities, priceData, timeSlots } from '../../filters';
import { writesWith } from '../../log';

const operators = ['Skylark Air', 'Monsoon Airways', 'Coconut Coast Air', 'Banyan Jet'];
const pickupPoints = [
  'Clock tower',
  'Yamuna bridge, gate 2',
  'Old bus stand',
  'Flower market',
  'University metro station',
  'Ring road, northern end',
];

export const busFilterProps: ComponentProps<typeof BusFilters> = {
  ...cities,
  filterData: {
    priceData,
    busType: [
      { id: '0', name: 'Sleeper', selected: true },
      { id: '1', name: 'Seater', selected: true },
      { id: '3', name: 'AC', selected: true },
      { id: '4', name: 'Non AC', selected: true },
    ],
    departureTimeSlot: timeSlots,
    arrivalTimeSlot: timeSlots,
    busOperators: [...operators, 'Heron Connect', ...operators].map((name, index) => ({
      id: String(index),
      name,
      selected: index === 0,
    })),
    pickupPoints: pickupPoints.map((name, index) => ({
      id: String(index),
      name,
      selected: index > 0,
    })),
    dropoffPoints: [
      { id: 'MAP', name: 'Rose garden', selected: true },
      { id: 'EP', name: 'Lake promenade', selected: true },
      { id: 'CP', name: 'Bus stand, sector 43', selected: true },
      { id: 'AP', name: 'Airport road', selected: false },
      { id: 'ZP', name: 'Hill view junction', selected: false },
    ],
    showOOP: true,
  },
  onApply: writesWith('on filter apply'),
};
