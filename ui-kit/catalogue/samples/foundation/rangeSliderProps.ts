import { type ComponentProps } from 'react';
import { type RangeSlider } from '../../../sliders/RangeSlider';

export const rangeSliderProps: ComponentProps<typeof RangeSlider> = {
  minLimit: 5000,
  maxLimit: 60_000,
  granularity: 100,
  minValue: 7000,
  maxValue: 14_000,
  showSingleKnob: true,
};
