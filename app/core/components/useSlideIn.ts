import { useRef, useState } from 'react';
import { Animated, Easing, type LayoutChangeEvent } from 'react-native';
import { prefersReducedMotion } from '#/lib/prefersReducedMotion';
import { DP } from '#/lib/theme/dp';

/** Slides an animated view in from below the lower edge when it appears. */
export function useSlideIn() {
  const hasStarted = useRef(false);
  const [shift] = useState(() => new Animated.Value(prefersReducedMotion() ? 0 : DP.match_height));

  // Moves the view down by its own height first, so that it starts just below the screen's edge.
  function onLayout({ nativeEvent }: LayoutChangeEvent) {
    if (hasStarted.current) return;
    hasStarted.current = true;
    if (prefersReducedMotion()) {
      shift.setValue(0);
      return;
    }
    shift.setValue(nativeEvent.layout.height);
    const move = { toValue: 0, duration: 250, easing: Easing.out(Easing.cubic) };
    Animated.timing(shift, { ...move, useNativeDriver: true }).start();
  }

  return { onLayout, slide: { transform: [{ translateY: shift }] } };
}
