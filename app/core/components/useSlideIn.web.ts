import { StyleSheet, type ViewStyle } from 'react-native';
import { prefersReducedMotion } from '#/lib/prefersReducedMotion';

/** Here the browser moves the view, also while the script is busy with what stands on it. */
export const useSlideIn = () => ({
  onLayout: undefined,
  slide: prefersReducedMotion() ? undefined : styles.slide,
});

const styles = StyleSheet.create({
  slide: {
    // An animated view would empty an object, but leaves a list as it is.
    animationKeyframes: [
      { from: { transform: 'translateY(100%)' }, to: { transform: 'translateY(0)' } },
    ],
    animationDuration: '250ms',
    animationTimingFunction: 'ease-out',
  } as ViewStyle,
});
