import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Color } from '../theme/color';
import { Sweep } from './Sweep';

export interface AnimatedLoaderProps {
  /** Width of the moving part. */
  indicatorWidth?: number;
  /**
   * Time in milliseconds in which the moving part crosses the track once. Later changes have no
   * effect.
   */
  animationDuration?: number | null;
  /** Colour with six hexadecimal digits. The track has the same colour at 20 % opacity. */
  loaderColor?: string;
  style?: StyleProp<ViewStyle>;
}

/** A progress bar for work that takes an unknown time. */
export function AnimatedLoader({
  indicatorWidth = 78,
  animationDuration = 1200,
  loaderColor = Color.DODGER_BLUE,
  style,
}: AnimatedLoaderProps) {
  const [duration] = useState(animationDuration ?? 1000);
  const [trackWidth, setTrackWidth] = useState(0);
  const tint = `${loaderColor}33`;
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel="Loading"
      style={[styles.track, { backgroundColor: tint }, style]}
      onLayout={(event) => setTrackWidth(event.nativeEvent.layout.width)}
    >
      {trackWidth > 0 && (
        <Sweep from={-indicatorWidth} to={trackWidth} duration={duration}>
          <LinearGradient
            colors={[tint, loaderColor]}
            start={{ x: 0, y: 0 }}
            end={{ x: 1, y: 0 }}
            style={[styles.part, { width: indicatorWidth }]}
          />
        </Sweep>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  track: { height: 6, borderRadius: 7, overflow: 'hidden' },
  part: { height: 6, borderRadius: 7 },
});
