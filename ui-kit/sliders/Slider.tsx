import { memo, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  clamp,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { Color } from '../theme/color';
import {
  firstStepOf,
  highestLower,
  lowestUpper,
  positionOf,
  THUMB_SIZE,
  valueAt,
  type Scale,
} from './scale';
import { Thumb, type Place } from './Thumb';
import { type SliderProps } from './types';

/**
 * A track with one or two thumbs. Memoised, because its parent renders on every movement of a
 * thumb.
 */
export const Slider = memo(function Slider({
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
  const left = usePlace(minValue, scale);
  const right = usePlace(maxValue, scale);

  const leftEnd = useDerivedValue(() => 0);
  const rightEnd = useDerivedValue(() => travel);
  const beforeRight = useDerivedValue(() => highestLower(right.resting.get()));
  const firstStep = firstStepOf(showSingleKnob, minValue, scale);
  const afterLeft = useDerivedValue(() => lowestUpper(left.resting.get(), travel, firstStep));

  const report = (leftPosition: number, rightPosition: number) => {
    if (granularity > 0) onChange?.(valueAt(leftPosition, scale), valueAt(rightPosition, scale));
  };
  const onMove = () => {
    'worklet';
    scheduleOnRN(report, left.position.get(), right.position.get());
  };

  useImperativeHandle(ref, () => ({
    resetSlider() {
      put(left, 0);
      put(right, travel);
    },
  }));

  // The grey `cover` bar hides the start of the coloured `range` bar. Only the part between the
  // thumbs stays coloured.
  const range = useAnimatedStyle(() => ({
    width: clamp(right.position.get(), left.resting.get(), travel),
  }));
  const cover = useAnimatedStyle(() => ({
    width: clamp(left.position.get(), 0, right.resting.get()),
  }));

  return (
    <View
      style={styles.slider}
      onLayout={({ nativeEvent }) => setTravel(nativeEvent.layout.width - THUMB_SIZE)}
    >
      <View style={[styles.bar, styles.track]} />
      <Animated.View style={[styles.bar, styles.range, range]} />
      <Animated.View style={[styles.bar, cover]} />
      {showSingleKnob ? null : (
        <Thumb
          name="Minimum"
          place={left}
          lowerLimit={leftEnd}
          upperLimit={beforeRight}
          scale={scale}
          onMove={onMove}
          hitSlop={60}
        />
      )}
      <Thumb
        name="Maximum"
        place={right}
        lowerLimit={afterLeft}
        upperLimit={rightEnd}
        scale={scale}
        onMove={onMove}
        // This touch area does not extend to the left, so that a touch between the thumbs moves the
        // left thumb.
        hitSlop={{ left: 0, right: 60, top: 60, bottom: 60 }}
      />
    </View>
  );
});

/**
 * Returns the position of a thumb. When `value`, a limit or the step changes, the thumb moves to
 * `value`. When only the width of the track changes, the thumb keeps the user's choice.
 */
function usePlace(value: number, { minLimit, maxLimit, granularity, travel }: Scale): Place {
  const position = useSharedValue(0);
  const resting = useSharedValue(0);
  const start = [value, minLimit, maxLimit, granularity].join();
  const last = useRef({ start: '', travel: 0 });

  useEffect(() => {
    const isChosen = last.current.start === start && last.current.travel > 0;
    const target = isChosen
      ? (resting.get() / last.current.travel) * travel
      : positionOf(value, { minLimit, maxLimit, granularity, travel });
    last.current = { start, travel };
    put({ position, resting }, target);
  }, [start, value, minLimit, maxLimit, granularity, travel, position, resting]);

  return { position, resting };
}

function put({ position, resting }: Place, target: number) {
  position.set(target);
  resting.set(target);
}

const styles = StyleSheet.create({
  slider: { height: 4, justifyContent: 'center' },
  bar: { position: 'absolute', left: 0, height: 4, backgroundColor: 'lightgrey' },
  track: { right: 0 },
  range: { backgroundColor: Color.DODGER_BLUE },
});
