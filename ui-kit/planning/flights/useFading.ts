import { useCallback, useSyncExternalStore } from 'react';
import { type Animated, type ViewStyle } from 'react-native';

export type AnimatedNumber = number | Animated.Value | Animated.AnimatedInterpolation<number>;

/** Keeps its room, but takes neither presses nor, in browsers, the focus. */
const gone = { pointerEvents: 'none', visibility: 'hidden' } as ViewStyle;

/** The style of what comes and goes with the opacity that a host gives. */
export function useFading(opacity?: AnimatedNumber) {
  const subscribe = useCallback(
    (onChange: () => void) => {
      if (typeof opacity !== 'object') return () => {};
      const listener = opacity.addListener(onChange);
      return () => opacity.removeListener(listener);
    },
    [opacity],
  );
  // Only as JSON does an animated value tell where it stands.
  const isGone = useSyncExternalStore(subscribe, () => JSON.stringify(opacity) === '0');
  return [{ opacity }, isGone && gone];
}
