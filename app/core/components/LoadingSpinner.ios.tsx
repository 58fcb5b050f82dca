import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { Color } from '#/lib/theme/color';
import { DP } from '#/lib/theme/dp';
import { LoaderSize, type LoadingSpinnerProps } from './spinner.types';

export { LoaderSize };

const diameters = {
  [LoaderSize.EXTRA_SMALL]: DP._14,
  [LoaderSize.SMALL]: DP._25,
  [LoaderSize.MEDIUM]: DP._35,
  [LoaderSize.LARGE]: DP._45,
};

export function LoadingSpinner({
  borderColor = Color.GREY_DD,
  activeColor = Color.DARK_BLUE_GREY,
  size = LoaderSize.SMALL,
  durationMs = 750,
}: LoadingSpinnerProps) {
  const diameter = diameters[size];
  const circle = { width: diameter, height: diameter, borderRadius: diameter / 2 };
  const arc = { borderTopColor: activeColor, borderLeftColor: `${activeColor}55` };
  const rotate = useRotation(durationMs);

  return (
    <View accessible accessibilityRole="progressbar" accessibilityLabel="Loading" style={circle}>
      <View style={[StyleSheet.absoluteFill, styles.ring, circle, { borderColor }]} />
      <Animated.View style={[styles.arc, circle, arc, { transform: [{ rotate }] }]} />
    </View>
  );
}

function useRotation(duration: number) {
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const turn = Animated.timing(progress, {
      toValue: 1,
      duration,
      easing: Easing.linear,
      useNativeDriver: true,
    });
    const turning = Animated.loop(turn);
    turning.start();
    return () => turning.stop();
  }, [progress, duration]);

  return progress.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
}

const styles = StyleSheet.create({
  ring: { borderWidth: DP._1 },
  arc: {
    borderWidth: DP._2,
    borderRightColor: Color.TRANSPARENT,
    borderBottomColor: Color.TRANSPARENT,
  },
});
