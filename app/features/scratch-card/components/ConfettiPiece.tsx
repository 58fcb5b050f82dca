import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { Color, DP } from '#/core/constants';
import { nativeDriver } from '#/lib/nativeDriver';

const colors = [Color.THEME_YELLOW, Color.GREEN_21, Color.BLUE_35, Color.RED_DD, Color.YELLOW_5A];

interface ConfettiPieceProps {
  index: number;
  /** Called when the piece has fallen out of view. */
  onEnd: () => void;
}

export function ConfettiPiece({ index, onEnd }: ConfettiPieceProps) {
  const [fall] = useState(() => new Animated.Value(0));
  const [way] = useState(() => ({
    left: `${Math.random() * 100}%` as const,
    drift: (Math.random() - 0.5) * DP._200,
    turns: `${Math.round((Math.random() - 0.5) * 2000)}deg`,
    duration: 1800 + Math.random() * 1400,
  }));
  const end = useEffectEvent(onEnd);

  useEffect(() => {
    const falling = Animated.timing(fall, {
      toValue: 1,
      duration: way.duration,
      easing: Easing.in(Easing.quad),
      useNativeDriver: nativeDriver,
    });
    falling.start(({ finished }) => {
      if (finished) end();
    });
    return () => falling.stop();
  }, [fall, way]);

  const follow = (outputRange: number[] | string[]) =>
    fall.interpolate({ inputRange: [0, 1], outputRange: outputRange as number[] });

  return (
    <Animated.View
      style={{
        position: 'absolute',
        left: way.left,
        width: index % 2 ? DP._8 : DP._12,
        height: DP._8,
        borderRadius: index % 3 ? 0 : DP._4,
        backgroundColor: colors[index % colors.length],
        opacity: fall.interpolate({ inputRange: [0, 0.8, 1], outputRange: [1, 1, 0] }),
        transform: [
          { translateY: follow([-DP._100, DP.match_height * 0.7]) },
          { translateX: follow([0, way.drift]) },
          { rotate: follow(['0deg', way.turns]) },
        ],
      }}
    />
  );
}
