import { type ReactNode } from 'react';
import { type StyleProp, type ViewStyle } from 'react-native';

export interface SweepProps {
  /** Horizontal offsets of the content at the start and at the end of a pass. */
  from: number;
  to: number;
  /** Time of a pass, and rest before each, in milliseconds. */
  duration: number;
  delay?: number;
  easing?: 'linear' | 'ease';
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}
