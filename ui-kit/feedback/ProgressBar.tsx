import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View, type ColorValue, type ViewStyle } from 'react-native';
import { Color } from '../theme/color';

export interface ProgressBarProps {
  current: number;
  limit?: number;
  /** Style of the track. `fillColor` is the colour of the progress. */
  style?: ViewStyle & { fillColor?: ColorValue };
}

export function ProgressBar({ current, limit, style = {} }: ProgressBarProps) {
  const [shown] = useState(() => new Animated.Value(0));
  const full = limit || 2;

  useEffect(() => {
    // The native driver cannot animate the width of a view.
    Animated.timing(shown, { toValue: current, duration: 300, useNativeDriver: false }).start();
  }, [shown, current]);

  const { fillColor, ...own } = style;
  const track: ViewStyle = {
    flexDirection: 'row',
    width: '100%',
    // Cuts the progress off at the round corners of the track.
    overflow: 'hidden',
    backgroundColor: own.backgroundColor || Color.WHITE,
    height: own.height || 20,
    borderColor: own.borderColor || Color.BLACK,
    borderWidth: own.borderWidth || 1,
    borderRadius: own.borderRadius || 3,
  };
  const width = shown.interpolate({
    inputRange: [0, full],
    outputRange: ['0%', '100%'],
    extrapolate: 'clamp',
  });
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel="Progress"
      aria-valuemin={0}
      aria-valuemax={full}
      aria-valuenow={current}
      style={[own, track]}
    >
      <Animated.View
        style={[
          StyleSheet.absoluteFill,
          { backgroundColor: fillColor || Color.TWILIGHT_BLUE, width },
        ]}
      />
    </View>
  );
}
