import { type ReactNode } from 'react';
import { type StyleProp, type ViewStyle } from 'react-native';

export interface SweepProps {
  /** Horizontal position of the content at the start and at the end of each movement. */
  from: number;
  to: number;
  /**
   * `duration` is the time of one movement in milliseconds. `delay` is the pause before each
   * movement.
   */
  duration: number;
  delay?: number;
  easing?: 'linear' | 'ease';
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}
