import { type PropsWithChildren } from 'react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { DP } from '#/lib/theme/dp';

/**
 * Browsers provide no initial metrics, and without metrics the first render waits for a
 * measurement.
 */
const wholeWindow = {
  frame: { x: 0, y: 0, width: DP.match_width, height: DP.match_height },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

export function SafeArea({ children }: PropsWithChildren) {
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics ?? wholeWindow}>
      {children}
    </SafeAreaProvider>
  );
}
