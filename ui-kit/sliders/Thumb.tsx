import { useState } from 'react';
import { StyleSheet, type AccessibilityActionEvent, type Insets } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  clamp,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  type DerivedValue,
  type SharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN, scheduleOnUI } from 'react-native-worklets';
import { Color } from '../theme/color';
import { tID } from '../utils/testId';
import { THUMB_SIZE, strideOf, valueAt, type Scale } from './scale';

/**
 * Positions of a thumb in layout units from the left end. `position` is the current one, and
 * `resting` is the one after the last movement.
 */
export interface Place {
  position: SharedValue<number>;
  resting: SharedValue<number>;
}

interface ThumbProps {
  name: string;
  place: Place;
  lowerLimit: DerivedValue<number>;
  upperLimit: DerivedValue<number>;
  scale: Scale;
  /** A worklet, called on every movement. */
  onMove: () => void;
  /** Size of the area around the thumb where a touch also moves the thumb. */
  hitSlop: number | Insets;
}

export function Thumb({
  name,
  place: { position, resting },
  lowerLimit,
  upperLimit,
  scale,
  onMove,
  hitSlop,
}: ThumbProps) {
  const grip = useSharedValue(0);
  const [announced, setAnnounced] = useState(0);

  const moveTo = (target: number) => {
    'worklet';
    position.set(clamp(target, lowerLimit.get(), upperLimit.get()));
    onMove();
  };

  const drag = Gesture.Pan()
    // A vertical movement scrolls the page instead of moving the thumb.
    .activeOffsetX([-3, 3])
    .failOffsetY([-10, 10])
    .withTestId(name)
    .hitSlop(hitSlop)
    .onBegin(({ absoluteX }) => grip.set(absoluteX - position.get()))
    .onUpdate(({ absoluteX }) => moveTo(absoluteX - grip.get()))
    .onEnd(() => resting.set(position.get()));

  function moveByStride(direction: number) {
    const distance = direction * strideOf(scale);
    scheduleOnUI(() => {
      'worklet';
      moveTo(position.get() + distance);
      resting.set(position.get());
    });
  }

  useAnimatedReaction(
    () => resting.get(),
    (now, before) => {
      if (now !== before) scheduleOnRN(setAnnounced, now);
    },
  );

  const moved = useAnimatedStyle(() => ({
    transform: [{ translateX: clamp(position.get(), lowerLimit.get(), upperLimit.get()) }],
  }));

  return (
    <GestureDetector gesture={drag}>
      <Animated.View
        testID={tID('button-thumb')}
        accessible
        accessibilityRole="adjustable"
        accessibilityLabel={name}
        accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
        onAccessibilityAction={({ nativeEvent }: AccessibilityActionEvent) =>
          moveByStride(nativeEvent.actionName === 'increment' ? 1 : -1)
        }
        aria-valuemin={scale.minLimit}
        aria-valuemax={scale.maxLimit}
        aria-valuenow={valueAt(announced, scale)}
        tabIndex={0}
        style={[styles.thumb, moved]}
      />
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  thumb: {
    position: 'absolute',
    left: 0,
    width: THUMB_SIZE,
    height: THUMB_SIZE,
    borderRadius: THUMB_SIZE / 2,
    borderWidth: 2,
    borderColor: Color.WHITE,
    backgroundColor: Color.DODGER_BLUE,
  },
});
