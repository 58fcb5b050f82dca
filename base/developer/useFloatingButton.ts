/*
 * Keeps the place of a draggable button in shared values, so that gestures and animations move it
 * without a new React render. A drag writes the offsets and the animated style reads them.
 * `dragStart` holds the place from which the next drag is measured, so whatever moves the button
 * must update it too.
 */
import { Dimensions } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { type DOprops } from './types';

export const ICON_SIZE = 60;
const GESTURE_DURATION = 100;
const topBound = 30;
const raisedPlace = 50;

const window = Dimensions.get('window');
const rightBound = window.width - ICON_SIZE;
const bottomBound = window.height - ICON_SIZE;

/** A button that follows the finger and then moves to the nearer side of the screen. */
export function useFloatingButton(position: DOprops['position'], onTap: () => void) {
  const { x = 100, y = 50 } = position ?? {};
  const offsetX = useSharedValue(x);
  const offsetY = useSharedValue(y);
  const dragStart = useSharedValue({ x, y });

  const drag = Gesture.Pan()
    .withTestId('developerOptionsDrag')
    .onUpdate(({ translationX, translationY }) => {
      const saved = dragStart.get();
      // The translation counts from the start of the drag, so it is added to the saved place and
      // not to the current offset. A saved x of 100 and a translation of -130 give -30, which
      // becomes 0.
      offsetX.set(clamp(translationX + saved.x, 0, rightBound));
      offsetY.set(clamp(translationY + saved.y, topBound, bottomBound));
    })
    .onEnd(() => {
      // In a window 400 wide `rightBound` is 340, so a button released at 170 goes left and at 171
      // right.
      const side = offsetX.get() / rightBound > 0.5 ? rightBound : 0;
      dragStart.set({ x: side, y: offsetY.get() });
      offsetX.set(withTiming(side, { duration: GESTURE_DURATION }));
    });

  const tap = Gesture.Tap()
    .withTestId('developerOptionsTap')
    .onEnd((_, success) => {
      // Gesture callbacks run on the UI thread, but `onTap` is plain JavaScript.
      if (success) scheduleOnRN(onTap);
    });

  const moveButtonUp = () => {
    dragStart.set({ x: offsetX.get(), y: raisedPlace });
    offsetY.set(withTiming(raisedPlace, { duration: GESTURE_DURATION }));
  };

  const place = useAnimatedStyle(() => ({
    transform: [{ translateX: offsetX.get() }, { translateY: offsetY.get() }],
  }));

  // The drag has priority: the tap counts only once the drag has failed.
  return { gesture: Gesture.Exclusive(drag, tap), place, moveButtonUp };
}

function clamp(value: number, least: number, most: number) {
  'worklet';
  return Math.min(Math.max(value, least), most);
}
