import { type KeyboardEvent, useRef } from 'react';
import { type GestureResponderEvent, StyleSheet, View, type ViewStyle } from 'react-native';
import { Color } from '../theme/color';
import { tID } from '../utils/testId';
import { THUMB_SIZE, strideOf, valueAt, type Scale } from './scale';

interface ThumbProps {
  name: string;
  position: number;
  lowest: number;
  highest: number;
  scale: Scale;
  onMove: (position: number) => void;
  /** Width of the area to the left of the thumb where a touch also moves the thumb. */
  leftReach?: number;
}

const REACH = 12;

export function PlainThumb({
  name,
  position,
  lowest,
  highest,
  scale,
  onMove,
  leftReach = REACH,
}: ThumbProps) {
  const grip = useRef(0);
  const hold = (target: number) => Math.min(highest, Math.max(lowest, target));
  const moveTo = (target: number) => onMove(hold(target));

  function moveByKey(event: KeyboardEvent) {
    const direction = directions[event.key];
    if (!direction) return;
    event.preventDefault();
    moveTo(position + direction * strideOf(scale));
  }

  const drag = {
    onStartShouldSetResponder: () => true,
    onResponderTerminationRequest: () => false,
    onResponderGrant({ nativeEvent }: GestureResponderEvent) {
      grip.current = nativeEvent.pageX - position;
    },
    onResponderMove: ({ nativeEvent }: GestureResponderEvent) =>
      moveTo(nativeEvent.pageX - grip.current),
  };

  return (
    <View
      testID={tID('button-thumb')}
      role="slider"
      aria-label={name}
      aria-valuemin={scale.minLimit}
      aria-valuemax={scale.maxLimit}
      aria-valuenow={valueAt(position, scale)}
      tabIndex={0}
      {...{ onKeyDown: moveByKey }}
      {...drag}
      style={[styles.reach, { left: hold(position) - leftReach, paddingLeft: leftReach }]}
    >
      <View style={styles.thumb} />
    </View>
  );
}

const directions: Record<string, number> = {
  ArrowLeft: -1,
  ArrowDown: -1,
  ArrowRight: 1,
  ArrowUp: 1,
};

const styles = StyleSheet.create({
  // `pan-y` lets a vertical movement scroll the page instead of moving the thumb.
  reach: {
    position: 'absolute',
    padding: REACH,
    borderRadius: REACH + THUMB_SIZE / 2,
    touchAction: 'pan-y',
    userSelect: 'none',
  } as ViewStyle,
  thumb: {
    width: THUMB_SIZE,
    height: THUMB_SIZE,
    borderRadius: THUMB_SIZE / 2,
    borderWidth: 2,
    borderColor: Color.WHITE,
    backgroundColor: Color.DODGER_BLUE,
  },
});
