import { useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Color } from '../theme/color';
import { PlainThumb } from './PlainThumb';
import { firstStepOf, highestLower, lowestUpper, positionOf, THUMB_SIZE, valueAt } from './scale';
import { type SliderProps } from './types';

/** Does the same as the slider for phones, but needs no animation libraries. */
export function Slider({
  ref,
  minLimit,
  maxLimit,
  minValue,
  maxValue,
  granularity,
  onChange,
  showSingleKnob,
}: SliderProps) {
  const [travel, setTravel] = useState(0);
  const scale = { minLimit, maxLimit, granularity, travel };
  // When the caller changes a value, a limit or the step, the thumbs are reset. When only the width
  // of the track changes, the thumbs keep the user's choice.
  const start = [minValue, maxValue, minLimit, maxLimit, granularity].join();
  const [moved, setMoved] = useState({ start: '', travel, lower: 0, upper: 0 });
  const isMoved = moved.start === start && moved.travel > 0;
  const growth = travel / moved.travel;
  const lower = isMoved ? moved.lower * growth : positionOf(minValue, scale);
  const upper = isMoved ? moved.upper * growth : positionOf(maxValue, scale);

  useImperativeHandle(ref, () => ({
    resetSlider: () => setMoved({ start, travel, lower: 0, upper: travel }),
  }));

  function move(places: { lower?: number; upper?: number }) {
    const next = { start, travel, lower, upper, ...places };
    setMoved(next);
    if (granularity > 0) onChange?.(valueAt(next.lower, scale), valueAt(next.upper, scale));
  }

  return (
    <View
      style={styles.slider}
      onLayout={({ nativeEvent }) => setTravel(nativeEvent.layout.width - THUMB_SIZE)}
    >
      <View style={[styles.bar, { right: 0 }]} />
      <View style={[styles.bar, styles.range, { left: lower, width: upper - lower }]} />
      {!showSingleKnob && (
        <PlainThumb
          name="Minimum"
          position={lower}
          lowest={0}
          highest={highestLower(upper)}
          scale={scale}
          onMove={(position) => move({ lower: position })}
        />
      )}
      <PlainThumb
        name="Maximum"
        position={upper}
        lowest={lowestUpper(lower, travel, firstStepOf(showSingleKnob, minValue, scale))}
        highest={travel}
        scale={scale}
        onMove={(position) => move({ upper: position })}
        // The touch area of the right thumb must not cover the left thumb. Otherwise the user could
        // not move the left thumb when both are at the right end.
        leftReach={showSingleKnob ? undefined : 0}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  slider: { height: 4, justifyContent: 'center' },
  bar: { position: 'absolute', left: 0, height: 4, backgroundColor: 'lightgrey' },
  range: { backgroundColor: Color.DODGER_BLUE },
});
