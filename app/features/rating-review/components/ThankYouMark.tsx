import { Glyph } from '@tarvilo/ui-kit';
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { Color, DP } from '#/core/constants';

const colors = [Color.YELLOW_10, Color.LINK, Color.THEME_GREEN, Color.ORANGE];
const sparks = Array.from({ length: 12 }, (_, index) => ({
  angle: `${index * 30}deg`,
  color: colors[index % colors.length],
  // Every second spark flies less far.
  reach: index % 2 ? DP._56 : DP._66,
}));

/** A tick that appears in a burst of sparks. */
export function ThankYouMark() {
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const burst = Animated.timing(progress, {
      toValue: 1,
      duration: 900,
      easing: Easing.out(Easing.back(1.6)),
      useNativeDriver: false,
    });
    burst.start();
    return () => burst.stop();
  }, [progress]);

  return (
    <View aria-hidden style={styles.stage}>
      {sparks.map(({ angle, color, reach }) => {
        const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [0, -reach] });
        const transform = [{ rotate: angle }, { translateY }];
        return (
          <Animated.View
            key={angle}
            style={[styles.spark, { backgroundColor: color, transform }]}
          />
        );
      })}
      <Animated.View style={[styles.mark, { transform: [{ scale: progress }] }]}>
        <Glyph name="check" size={DP._50} color={Color.WHITE} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  stage: { height: DP._140, alignItems: 'center', justifyContent: 'center' },
  spark: { position: 'absolute', width: DP._6, height: DP._10, borderRadius: DP._3 },
  mark: {
    width: DP._80,
    height: DP._80,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: DP._40,
    backgroundColor: Color.THEME_GREEN,
  },
});
