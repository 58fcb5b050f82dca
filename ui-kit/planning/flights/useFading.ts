import { useCallback, useSyncExternalStore } from 'react';
import { type Animated, type ViewStyle } from 'react-native';

export type AnimatedNumber = number | Animated.Value | Animated.AnimatedInterpolation<number>;

/**
 * Style of an invisible element. The element keeps its space, but the user cannot press it. In
 * browsers the element cannot get the focus either.
 */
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
