import { type ComponentProps } from 'react';
import { type Selector } from '../../../choices/Selector';
import { writesWith } from '../../log';

export const selectorProps: ComponentProps<typeof Selector> = {
  title: 'Preferred class',
  data: [
    { key: '1A', value: '1A' },
    { key: '2A', value: '2A' },
  ],
  keySelected: '2A',
  onItemSelect: writesWith(),
};
