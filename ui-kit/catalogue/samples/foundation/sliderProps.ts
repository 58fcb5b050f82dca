import { type ComponentProps } from 'react';
import { type Slider } from '../../../sliders/Slider';
import { writesWith } from '../../log';

export const sliderProps: ComponentProps<typeof Slider> = {
  minLimit: 5000,
  maxLimit: 60_000,
  granularity: 1000,
  minValue: 7000,
  maxValue: 14_000,
  onChange: writesWith('value of sliders'),
};
