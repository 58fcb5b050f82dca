import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { type SweepProps } from './types';

/** Moves its children from `from` to `to`, again and again, until it unmounts. */
export function Sweep({
  from,
  to,
  duration,
  delay = 0,
  easing = 'linear',
  style,
  children,
}: SweepProps) {
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const passes = Animated.loop(
      Animated.sequence([
        Animated.delay(delay),
        Animated.timing(progress, {
          toValue: 1,
          duration,
          easing: Easing[easing],
          useNativeDriver: true,
        }),
      ]),
    );
    passes.start();
    return () => passes.stop();
  }, [progress, duration, delay, easing]);

  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
  return <Animated.View style={[style, { transform: [{ translateX }] }]}>{children}</Animated.View>;
}
