import { type ComponentProps } from 'react';
import { type BusStop } from '../../../planning/buses/BusStop';
import { writes } from '../../log';

const name = 'Millbrook (Clock tower)';

export const busStopProps: ComponentProps<typeof BusStop> = {
  data: {
    busTime: '22:30',
    busDate: '17 May',
    name,
    address: `${name}, opposite the flower market, Lower Harbour Road, 0000000000, lorem`,
  },
  isSelected: true,
  onPress: writes('pressed'),
};
