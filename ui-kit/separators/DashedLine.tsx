import { type ColorValue } from 'react-native';
import { Line, Svg } from 'react-native-svg';

export interface DashedLineProps {
  /** Height of each dash and of each gap. */
  dashSize: number;
  dashWidth: number;
  dashColor?: ColorValue;
}

/** A line from the top of its parent to the bottom, as between the stops of a journey. */
export function DashedLine({ dashSize, dashWidth, dashColor }: DashedLineProps) {
  if (!(dashSize > 0)) return null;
  const middle = dashWidth / 2;
  return (
    <Svg width={dashWidth} height="100%">
      <Line
        x1={middle}
        x2={middle}
        y2="100%"
        stroke={dashColor}
        strokeWidth={dashWidth}
        strokeDasharray={dashSize}
      />
    </Svg>
  );
}
