import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { FTouchableOpacity } from '../button/FTouchableOpacity';
import { type PressHandler } from '../button/types';
import { FText } from '../text/FText';
import { Color } from '../theme/color';
import { shadowObj } from '../utils/layout';
import { nativeDriver } from './nativeDriver';

export interface SnackBarProps {
  message?: string;
  buttonText?: string;
  onButtonPress?: PressHandler;
  visible?: boolean;
  /** Called when the bar starts to hide. */
  onHide?: () => void;
  /** Time in milliseconds until the bar hides by itself. */
  duration?: number;
  style?: StyleProp<ViewStyle>;
}

export function SnackBar({ style, ...inputs }: SnackBarProps) {
  const { message, buttonText, onButtonPress, visible, onHide, duration } = inputs;
  const [shown, setShown] = useState(false);
  const [opacity] = useState(() => new Animated.Value(0));
  const [translateY] = useState(() => new Animated.Value(0));
  const timers = useRef<ReturnType<typeof setTimeout>[]>([]);

  console.log('SnackBar', inputs);

  useEffect(() => {
    if (!visible) return;

    function move(isShown: boolean) {
      setShown(isShown);
      glide(opacity, isShown ? 1 : 0);
      glide(translateY, isShown ? 0 : 100);
    }

    move(true);
    // When the bar is shown again, do not cancel earlier timers. Each of them must still hide the
    // bar and call `onHide`.
    timers.current.push(
      setTimeout(() => {
        move(false);
        onHide?.();
      }, duration),
    );
  }, [visible, duration, onHide, opacity, translateY]);

  useEffect(() => {
    const started = timers.current;
    return () => started.forEach(clearTimeout);
  }, []);

  return (
    <Animated.View
      aria-hidden={!shown}
      aria-live="polite"
      style={[styles.bar, !shown && styles.hidden, { opacity, transform: [{ translateY }] }, style]}
    >
      <FText numberOfLines={2} style={styles.message}>
        {message}
      </FText>
      <FTouchableOpacity
        testID="snackBarButton"
        accessibilityRole="button"
        disabled={!shown}
        onPress={onButtonPress}
      >
        <FText type="bold" style={styles.action}>
          {buttonText}
        </FText>
      </FTouchableOpacity>
    </Animated.View>
  );
}

function glide(value: Animated.Value, toValue: number) {
  Animated.timing(value, { toValue, duration: 300, useNativeDriver: nativeDriver }).start();
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    bottom: 110,
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 16,
    borderRadius: 4,
    borderWidth: 1,
    borderColor: Color.PALE_GREY_THREE,
    backgroundColor: Color.WHITE,
    ...shadowObj,
  },
  // The hidden bar is still in front of the page. Touches must go through the bar to the page.
  hidden: { pointerEvents: 'none' },
  message: { flex: 1 },
  action: { marginLeft: 16, color: Color.DODGER_BLUE },
});
