import { type ReactNode } from 'react';
import { type StyleProp, type ViewStyle } from 'react-native';

export interface SweepProps {
  /** Horizontal position of the content at the start and at the end of a pass. */
  from: number;
  to: number;
  /** In milliseconds: the time of one pass, and the pause before each. */
  duration: number;
  delay?: number;
  easing?: 'linear' | 'ease';
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}
