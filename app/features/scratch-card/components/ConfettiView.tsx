import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DP } from '#/core/constants';
import { ConfettiPiece } from './ConfettiPiece';

export interface ConfettiHandle {
  startConfetti: () => void;
}

interface ConfettiViewProps {
  ref: Ref<ConfettiHandle>;
  confettiCount?: number;
  /** In milliseconds, from the start to the first piece. */
  timeout?: number;
  colors?: string[];
}

/** A burst of confetti over the place around it. Another one starts only when the last has fallen. */
export function ConfettiView({ ref, confettiCount = 60, timeout = 5, colors }: ConfettiViewProps) {
  const [pieces, setPieces] = useState<number[]>([]);
  const isFalling = useRef(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  function startConfetti() {
    if (isFalling.current) return;
    isFalling.current = true;
    timer.current = setTimeout(
      () => setPieces(Array.from({ length: confettiCount }, (_, key) => key)),
      timeout,
    );
  }

  function removeConfetti(key: number) {
    setPieces((falling) => falling.filter((piece) => piece !== key));
    if (key === confettiCount - 1) isFalling.current = false;
  }

  useImperativeHandle(ref, () => ({ startConfetti }));

  return (
    <View pointerEvents="none" style={styles.field}>
      {pieces.map((key) => (
        <ConfettiPiece key={key} index={key} colors={colors} onEnd={() => removeConfetti(key)} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { position: 'absolute', top: 0, left: -DP._200, right: 0 },
});
