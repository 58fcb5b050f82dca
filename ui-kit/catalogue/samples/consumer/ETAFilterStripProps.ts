import { type ComponentProps } from 'react';
import { type ETAFilterStrip } from '../../../consumer-app/strips/ETAFilterStrip';
import { writes, writesWith } from '../../log';

export const ETAFilterStripProps: ComponentProps<typeof ETAFilterStrip> = {
  quickLinks: [
    { key: 'policies', placeholder: 'Policies', value: 'some policy' },
    { key: 'locality', placeholder: 'Locality', value: '' },
    { key: 'sortBy', placeholder: 'Sort', value: '' },
  ],
  isFilterApplied: true,
  onFilterTagPress: writesWith(),
  clearTagFilter: writesWith('clear filter'),
  onPressFilterIcon: writes('filter Icon Press'),
};
