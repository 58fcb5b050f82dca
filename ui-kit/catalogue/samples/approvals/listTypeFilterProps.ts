import { type ComponentProps } from 'react';
import { type ListTypeFilter } from '../../../approvals/trips/ListTypeFilter';
import { writesWith } from '../../log';

export const listTypeFilterProps: ComponentProps<typeof ListTypeFilter> = {
  data: [
    { id: '1234', title: 'Ongoing' },
    { id: '2342', title: 'Upcoming' },
  ],
  selected: '1234',
  onChange: writesWith(),
};
