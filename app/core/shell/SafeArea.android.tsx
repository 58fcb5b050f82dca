import { type PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import {
  initialWindowMetrics,
  type Metrics,
  SafeAreaProvider,
  SafeAreaView,
} from 'react-native-safe-area-context';
import { Color } from '#/lib/theme/color';

/**
 * Android extends the app behind its navigation bar. This component leaves that area empty for all
 * screens. So the inner `SafeAreaProvider` tells the screens that the bottom inset is 0.
 */
export function SafeArea({ children }: PropsWithChildren) {
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <SafeAreaView edges={['bottom']} style={styles.app}>
        <SafeAreaProvider initialMetrics={initialWindowMetrics && aboveBar(initialWindowMetrics)}>
          {children}
        </SafeAreaProvider>
      </SafeAreaView>
    </SafeAreaProvider>
  );
}

const aboveBar = ({ frame, insets }: Metrics): Metrics => ({
  frame: { ...frame, height: frame.height - insets.bottom },
  insets: { ...insets, bottom: 0 },
});

const styles = StyleSheet.create({ app: { flex: 1, backgroundColor: Color.WHITE } });
