/*
 * Draws a bar whose filled part glides to `current` out of `limit`. Each new `current` starts a
 * 300 ms animation of one lasting value, which is then mapped to a width in percent.
 */
import { useEffect, useState } from 'react';
import { Animated, type ColorValue, type ViewStyle } from 'react-native';
import { colors } from './colors';

type ProgressBarStyle = ViewStyle & { fillColor?: ColorValue };

interface ProgressBarProps {
  style?: ProgressBarStyle;
  limit: number;
  current: number;
}

export function ProgressBar({ style, limit, current }: ProgressBarProps) {
  // The initializer runs once, so renders share one value and the bar does not restart from zero.
  const [filled] = useState(() => new Animated.Value(0));

  useEffect(() => {
    // The native driver cannot animate a width.
    Animated.timing(filled, { toValue: current, duration: 300, useNativeDriver: false }).start();
  }, [filled, current]);

  // With limit 200, a value of 50 gives 25%, and 250 is clamped to 100%. A limit of 0 uses 2
  // instead, so that the range does not collapse to a point.
  const width = filled.interpolate({
    inputRange: [0, limit || 2],
    outputRange: ['0%', '100%'],
    extrapolate: 'clamp',
  });
  const backgroundColor = style?.fillColor ?? colors.navy;
  return (
    <Animated.View
      accessible
      role="progressbar"
      aria-valuemin={0}
      aria-valuemax={limit}
      aria-valuenow={current}
      style={progressBar(style)}
    >
      <Animated.View style={{ width, backgroundColor }} />
    </Animated.View>
  );
}

/**
 * Direction and width follow the spread, so a caller cannot change them. A height or border of 0
 * falls back to the default because of `||`.
 */
function progressBar({ fillColor, ...style }: ProgressBarStyle = {}): ViewStyle {
  return {
    ...style,
    flexDirection: 'row',
    width: '100%',
    backgroundColor: style.backgroundColor ?? 'white',
    height: style.height || 20,
    borderColor: style.borderColor ?? 'black',
    borderWidth: style.borderWidth || 1,
    borderRadius: style.borderRadius || 3,
  };
}
