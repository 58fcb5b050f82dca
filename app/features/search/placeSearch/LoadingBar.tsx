/*
 * Draws a thin track on the bottom edge of its parent and sweeps a gradient through it, from
 * beyond the left side to beyond the right.
 */
import { Sweep } from '@tarvilo/ui-kit';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { Color, DP } from '#/core/constants';

/** A light that moves along the edge of the search bar. Not shown for quick answers. */
export function LoadingBar() {
  // The delay belongs to the sweep and not to the track, so the labelled progress bar exists from
  // the first render.
  return (
    <View accessibilityRole="progressbar" accessibilityLabel="Loading" style={styles.track}>
      <Sweep
        from={-DP.match_width}
        to={DP.match_width}
        delay={600}
        duration={1200}
        easing="ease"
        style={styles.light}
      >
        <LinearGradient
          colors={[Color.WHITE, Color.LINK, Color.WHITE]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={StyleSheet.absoluteFill}
        />
      </Sweep>
    </View>
  );
}

/**
 * The track cuts off the light while it is outside.
 */
const styles = StyleSheet.create({
  track: { position: 'absolute', left: 0, right: 0, bottom: 0, height: DP._2, overflow: 'hidden' },
  light: { flex: 1 },
});
