/*
 * Draws a corner button and the two options that rise from it, and keeps the menu in step with the
 * caller's `floatingAction`. React state (`isOpen`) decides what a tap does, while the shared
 * value `progress`, from 0 (closed) to 1 (open), drives the animated styles. A tap goes through
 * `toggle`, which sets the state first and then lets `move` start the animation and report to the
 * caller. A change made by the caller arrives as a prop: it is copied into the state during
 * rendering, and an effect then runs `move`.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View, type Insets } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';
import { FTouchableOpacity } from '../../button/FTouchableOpacity';
import { CardText } from '../../corporate/CardText';
import { Plus } from '../../icons/actions';
import { type Icon } from '../../icons/icon';
import { Briefcase, Rupee } from '../../icons/things';
import { Strings } from '../../strings/corporate';
import { Color } from '../../theme/color';
import { shadowObj } from '../../utils/layout';
import { Backdrop } from './Backdrop';
import { giveFocus } from './giveFocus';
import { useEscape } from './useEscape';

const ripple = { color: '#EEE' };

interface FloatingActionProps {
  /**
   * True while the menu is open. The caller stores this value, and the component changes it with
   * `setFloatingAction`.
   */
  floatingAction: boolean;
  /**
   * Must accept repeated values. It is called after mounting with the starting value, and a caller
   * that stores a tap's value gets the same value again from the effect.
   */
  setFloatingAction: (isOpen: boolean) => void;
  onPressTripRequest: () => void;
  onPressExpenseClaim: () => void;
}

/**
 * A button in the corner of its parent. The button opens a menu with two options: a trip request
 * and an expense claim.
 */
export function FloatingAction({
  floatingAction,
  setFloatingAction,
  onPressTripRequest,
  onPressExpenseClaim,
}: FloatingActionProps) {
  // Kept apart from the prop so that a tap takes effect even if the caller never changes
  // `floatingAction`.
  const [isOpen, setOpen] = useState(floatingAction);
  const [followed, setFollowed] = useState(floatingAction);
  // Starts at 0 even if the menu is mounted open, so the options then rise into place instead of
  // appearing at once.
  const progress = useSharedValue(0);

  // Setting state during rendering makes React render again before it shows the old state. The
  // comparison with `followed` ends the loop: on the second pass both values are equal.
  if (followed !== floatingAction) {
    setFollowed(floatingAction);
    setOpen(floatingAction);
  }

  function move(opens: boolean) {
    progress.set(withTiming(opens ? 1 : 0, { duration: 150, easing: Easing.linear }));
    setFloatingAction(opens);
  }

  // The effect event sees the latest `setFloatingAction` without being a dependency, so a new
  // callback from the caller does not restart the animation.
  const follow = useEffectEvent(move);
  useEffect(() => follow(floatingAction), [floatingAction]);

  function toggle(opens: boolean) {
    setOpen(opens);
    move(opens);
  }

  const button = useRef<View>(null);
  // The check keeps the handler from moving the focus while the menu is closed. After closing, the
  // focus returns to the button, because the options get `display: 'none'` and can no longer hold
  // it.
  useEscape(() => {
    if (!isOpen) return;
    toggle(false);
    giveFocus(button.current);
  });

  const choose = (start: () => void) => () => {
    // The options stay visible while the menu closes. Ignore taps in this time, otherwise two quick
    // taps would call `start` twice.
    if (!isOpen) return;
    // Closing comes before `start`, so the caller hears `false` before the chosen action runs.
    toggle(false);
    start();
  };

  // Closed, the angle is 90 degrees, at which a plus looks upright. Open, it is 90 - 45 = 45
  // degrees, which turns the plus into a cross.
  const cross = useAnimatedStyle(() => ({
    transform: [{ rotate: `${90 - 45 * progress.get()}deg` }],
  }));

  return (
    <>
      {isOpen ? (
        <FTouchableOpacity
          accessible={false}
          focusable={false}
          onPress={() => toggle(false)}
          style={StyleSheet.absoluteFill}
        >
          <Backdrop />
        </FTouchableOpacity>
      ) : null}
      <FTouchableOpacity
        ref={button}
        accessibilityRole="button"
        accessibilityLabel={Strings.add}
        aria-expanded={isOpen}
        android_ripple={ripple}
        onPress={() => toggle(!isOpen)}
        style={styles.button}
      >
        <Animated.View style={cross}>
          <Plus />
        </Animated.View>
      </FTouchableOpacity>
      {/* The options follow the button, so that the Tab key moves from the button to them. */}
      <Option
        label=" Raise a trip request "
        icon={Briefcase}
        rise={120}
        reach={{ top: 12, bottom: 8, right: 10 }}
        progress={progress}
        onPress={choose(onPressTripRequest)}
      />
      <Option
        label=" Add expense claim "
        icon={Rupee}
        rise={60}
        reach={{ top: 7, bottom: 15, right: 10 }}
        progress={progress}
        onPress={choose(onPressExpenseClaim)}
      />
    </>
  );
}

interface OptionProps {
  label: string;
  icon: Icon;
  /** Distance above the button when the menu is open. */
  rise: number;
  /**
   * Extra touch area. The boxes are 38 high and the rises differ by 60, which leaves a gap of 22.
   * The upper option's 8 and the lower option's 7 fit into it without overlapping.
   */
  reach: Insets;
  progress: SharedValue<number>;
  onPress: () => void;
}

function Option({ label, icon: OptionIcon, rise, reach, progress, onPress }: OptionProps) {
  // With a rise of 120 and `progress` at 0.5, the option is 60 above its start and half its size.
  // The move precedes the scale in the list, so the scale does not shrink the distance.
  const place = useAnimatedStyle(() => ({
    // An invisible option must not be pressable.
    display: progress.get() > 0 ? 'flex' : 'none',
    transform: [{ translateY: -rise * progress.get() }, { scale: progress.get() }],
  }));
  return (
    <Animated.View style={[styles.option, place]}>
      <FTouchableOpacity
        accessibilityRole="button"
        android_ripple={ripple}
        hitSlop={reach}
        onPress={onPress}
        style={styles.row}
      >
        <CardText type="medium" size={14}>
          {label}
        </CardText>
        <View style={styles.box}>
          <OptionIcon width={20} height={20} />
        </View>
      </FTouchableOpacity>
    </Animated.View>
  );
}

/**
 * The closed options are centred on the button: its box is 48 wide and theirs is 38, so the
 * offsets are 5 larger (21 = 16 + 5, 29 = 24 + 5). Change these sizes together.
 */
const styles = StyleSheet.create({
  button: {
    ...shadowObj,
    position: 'absolute',
    right: 16,
    bottom: 24,
    width: 48,
    height: 48,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Color.DANDELION,
  },
  option: { position: 'absolute', right: 21, bottom: 29, transformOrigin: 'right' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  box: {
    width: 38,
    height: 38,
    borderRadius: 9,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Color.PALE_GREY_THREE,
  },
});
