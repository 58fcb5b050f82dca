import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Color } from '#/lib/theme/color';
import { DP } from '#/lib/theme/dp';

const initDotLoaderValues = { color: Color.BLACK, size: DP._10, betweenSpace: DP._5 };

interface DotLoaderProps {
  color?: string;
  /** Diameter of a dot. */
  size?: number;
  betweenSpace?: number;
}

/** Three pulsing dots. They replace a price or another short text while it loads. */
export function DotLoader({
  color = initDotLoaderValues.color,
  size = initDotLoaderValues.size,
  betweenSpace = initDotLoaderValues.betweenSpace,
}: DotLoaderProps) {
  const dots = usePulse();
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel="Loading"
      style={styles.row}
    >
      {dots.map((progress, index) => (
        <Animated.View
          key={index}
          style={[
            styles.dot,
            getCircleContainerStyle(color, size, index === 0 ? 0 : betweenSpace),
            { opacity: progress, transform: [{ scale: progress }] },
          ]}
        />
      ))}
    </View>
  );
}

const getCircleContainerStyle = (backgroundColor: string, width: number, marginLeft: number) => ({
  backgroundColor,
  width,
  height: width,
  marginLeft,
});

/**
 * Returns an animated value for each dot. It goes from 0 to 1 and back, a little later for each
 * dot.
 */
function usePulse() {
  const [dots] = useState(() => [0, 1, 2].map(() => new Animated.Value(0)));

  useEffect(() => {
    const move = (dot: Animated.Value, toValue: number) =>
      Animated.timing(dot, { toValue, duration: 200, useNativeDriver: false });
    const pulses = dots.map((dot, index) =>
      Animated.sequence([
        Animated.delay((index + 1) * 75),
        move(dot, 1),
        Animated.delay(50),
        move(dot, 0),
      ]),
    );
    const pulsing = Animated.loop(Animated.parallel(pulses));
    pulsing.start();
    return () => pulsing.stop();
  }, [dots]);

  return dots;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  dot: { borderRadius: DP._10 },
});
