import { type ComponentProps } from 'react';
import { type DropDown } from '../../../forms/DropDown';
import { writes } from '../../log';

export const dropDownProps: ComponentProps<typeof DropDown> = {
  label: 'Enter city name',
  data: [
    { titleBold: 'New Delhi', titlePlain: 'India', subTitle: 'Riverside Airport', code: 'DEL' },
    { titleBold: 'New Delhi', titlePlain: 'India', subTitle: 'Old Fort Airport', code: 'DEL' },
    { titleBold: 'Mumbai', subTitle: 'Seven Islands Airport' },
    { titleBold: 'Lucknow', subTitle: 'Mango Grove Airport, Lucknow,Uttar Pradesh' },
    {
      titleBold: 'Kingfisher House',
      subTitle: 'Plot 14, Lane 3, behind the clock tower, Lotus Gardens, New Delhi 110000  ',
      code: 'DEL',
    },
  ],
  onFocusChange: writes('focus changed'),
  onPressClose: writes('closed'),
  dropDownRenderItem: writes('need to render an item here'),
};
