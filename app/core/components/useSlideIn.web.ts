import { StyleSheet, type ViewStyle } from 'react-native';
import { prefersReducedMotion } from '#/lib/prefersReducedMotion';

/**
 * The browser animates the view, so it moves smoothly even while its content is still rendering.
 */
export const useSlideIn = () => ({
  onLayout: undefined,
  slide: prefersReducedMotion() ? undefined : styles.slide,
});

const styles = StyleSheet.create({
  slide: {
    // The keyframes are in an array, because `Animated.View` replaces plain objects in a style with
    // empty objects.
    animationKeyframes: [
      { from: { transform: 'translateY(100%)' }, to: { transform: 'translateY(0)' } },
    ],
    animationDuration: '250ms',
    animationTimingFunction: 'ease-out',
  } as ViewStyle,
});
