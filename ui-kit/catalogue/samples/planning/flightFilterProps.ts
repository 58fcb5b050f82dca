import { type ComponentProps } from 'react';
import { type FlightFilter } from '../../../planning/filters/FlightFilter';
import { cities, priceData, timeSlots } from '../../filters';
import { writesWith } from '../../log';
import { picture } from '../../pictures';

const skylark = { name: 'Skylark Air', icon: picture('brand/skylark') };
const monsoon = { name: 'Monsoon Airways', icon: picture('brand/monsoon') };
const coconut = { name: 'Coconut Coast Air', icon: picture('brand/coconut') };
const banyan = { name: 'Banyan Jet', icon: picture('brand/banyan') };
const heron = { name: 'Heron Connect', icon: picture('brand/heron') };

export const flightFilterProps: ComponentProps<typeof FlightFilter> = {
  ...cities,
  filterData: {
    stop: [
      { id: 'NON_STOP', name: 'Non stop', noOfStops: '0', selected: false },
      { id: 'ONE_STOP', name: '1 Stop', noOfStops: '1', selected: true },
      { id: 'MULTI_STOP', name: '1+ Stops', noOfStops: '1+', selected: false },
    ],
    priceData,
    departureTimeSlot: timeSlots,
    arrivalTimeSlot: timeSlots,
    filterAirline: [
      { ...skylark, id: 'SkylarkAir', selected: true },
      { ...monsoon, id: 'MonsoonAirways', selected: false },
      { ...coconut, id: 'CoconutCoastAir', selected: false },
      { ...banyan, id: 'BanyanJet', selected: false },
      { ...heron, id: 'HeronConnect', tailIcon: heron.icon, selected: false },
      ...[skylark, monsoon, coconut, banyan].map((airline) => ({ ...airline, selected: false })),
    ],
    showOOP: true,
  },
  onApply: writesWith('apply clicked'),
};
