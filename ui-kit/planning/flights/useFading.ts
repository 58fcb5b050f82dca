import { useCallback, useSyncExternalStore } from 'react';
import { type Animated, type ViewStyle } from 'react-native';

export type AnimatedNumber = number | Animated.Value | Animated.AnimatedInterpolation<number>;

/** An invisible element keeps its space, but cannot be pressed or, in browsers, focused. */
const gone = { pointerEvents: 'none', visibility: 'hidden' } as ViewStyle;

/** Returns the style of an element that the app fades in and out with `opacity`. */
export function useFading(opacity?: AnimatedNumber) {
  const subscribe = useCallback(
    (onChange: () => void) => {
      if (typeof opacity !== 'object') return () => {};
      const listener = opacity.addListener(onChange);
      return () => opacity.removeListener(listener);
    },
    [opacity],
  );
  // `JSON.stringify` is the only public way to read the current value of an `Animated.Value`.
  const isGone = useSyncExternalStore(subscribe, () => JSON.stringify(opacity) === '0');
  return [{ opacity }, isGone && gone];
}
