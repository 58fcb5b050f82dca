import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DP } from '#/core/constants';
import { prefersReducedMotion } from '#/lib/prefersReducedMotion';
import { ConfettiPiece } from './ConfettiPiece';

const COUNT = 60;

/** A burst of confetti over the surrounding view. */
export function ConfettiView() {
  const [pieces, setPieces] = useState(() =>
    Array.from({ length: prefersReducedMotion() ? 0 : COUNT }, (_, key) => key),
  );
  return (
    <View pointerEvents="none" style={styles.field}>
      {pieces.map((key) => (
        <ConfettiPiece
          key={key}
          index={key}
          onEnd={() => setPieces((falling) => falling.filter((piece) => piece !== key))}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { position: 'absolute', top: 0, left: -DP._200, right: 0 },
});
