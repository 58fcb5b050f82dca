import { type Ref } from 'react';

export interface SliderHandle {
  resetSlider: () => void;
}

export interface SliderProps {
  ref?: Ref<SliderHandle>;
  minLimit: number;
  maxLimit: number;
  /** Values at which the thumbs start. */
  minValue: number;
  maxValue: number;
  granularity: number;
  /** Called on every movement of a thumb. */
  onChange?: (lower: number, upper: number) => void;
  showSingleKnob?: boolean;
}
