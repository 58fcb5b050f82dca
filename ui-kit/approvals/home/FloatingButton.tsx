/*
 * Draws a pill-shaped button whose label can be hidden and whose chevron opens a menu over a pale
 * veil. One shared value, `stage`, moves between EXPANDED, COLLAPSED and OPEN, and the animated
 * styles are computed from it, so the parts cannot drift apart. The parent sets the resting stage
 * through the ref, and `rest` remembers it so that `close` can go back there. A choice takes
 * another path: `choose` calls the callback at once, ignores further taps during a pause and then
 * glides to EXPANDED.
 */
import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { PixelRatio, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated, {
  interpolate,
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { FTouchableOpacity } from '../../button/FTouchableOpacity';
import { CardText } from '../../corporate/CardText';
import { ChevronDown } from '../../icons/arrows';
import { NewExpense, NewTravel } from '../../icons/things';
import { Strings } from '../../strings/corporate';
import { Color } from '../../theme/color';
import { shadowObj } from '../../utils/layout';
import { giveFocus } from './giveFocus';
import { useEscape } from './useEscape';

/**
 * Also the diameter of the claim circle, the base of the claim's travel and part of the menu
 * label's margin, so a change here moves the menu as well.
 */
const BUTTON_HEIGHT = 52;
const GAP_BETWEEN_BUTTONS = 8;
const SEPARATOR_WIDTH = 1;
/**
 * The animated wrapper starts from this width and the button inside has it as a fixed width, so
 * the two agree while the menu is closed.
 */
const CHEVRON_WIDTH = 50;
const MAX_BACKDROP_OPACITY = 0.9;
const PRIMARY_BUTTON_COLOR = Color.DANDELION;

/** The stages of the button: with its label, without its label, and with its menu. */
const EXPANDED = 0;
/**
 * The order of the numbers matters, because the styles interpolate between them. Opening from
 * EXPANDED passes through this stage, so the label shrinks away before the menu begins to appear.
 */
const COLLAPSED = 1;
const OPEN = 2;

/**
 * `PAUSE` is how long the menu stays open after a choice. `RETURN` is how long the menu takes to
 * close. Both are in milliseconds.
 */
const PAUSE = 500;
const RETURN = 200;

// Pass `stage.get()` to these helpers, not `stage`. An animated style only follows a shared value
// that the style itself reads.

function between(stage: number, from: number, to: number, start: number, end: number) {
  'worklet';
  // Clamping holds a part still outside its own range. With from 1, to 2, start 16 and end 14,
  // stage 1.5 gives 15, and stage 0 still gives 16.
  return interpolate(stage, [from, to], [start, end], 'clamp');
}

/**
 * Returns the `display` of a part of the menu. "none" makes sure that the user cannot press an
 * invisible part.
 */
function shownInMenu(stage: number) {
  'worklet';
  // Strictly greater, so the menu is already gone when the button rests at COLLAPSED.
  return stage > COLLAPSED ? 'flex' : 'none';
}

interface FloatingButtonHandle {
  /** Hides the label, but neither the icon nor the chevron. */
  collapse(): void;
  /** Shows the label again. */
  expand(): void;
}

interface FloatingButtonProps {
  ref?: Ref<FloatingButtonHandle>;
  /**
   * Without a callback, a tap still starts the pause and the glide, but calls nothing.
   */
  onRaiseTripRequest?: () => void;
  onCreateExpense?: () => void;
  /**
   * In milliseconds. It applies to opening, closing, collapsing and expanding; the glide after a
   * choice takes `RETURN` instead.
   */
  animationDuration?: number;
  /** Distance from the edges of the parent. */
  position?: StyleProp<ViewStyle>;
}

/**
 * A button that starts a trip request. Its chevron opens a small menu, which also offers an expense
 * claim.
 */
export function FloatingButton({
  ref,
  onRaiseTripRequest,
  onCreateExpense,
  animationDuration = 200,
  position,
}: FloatingButtonProps) {
  const stage = useSharedValue(EXPANDED);
  // The stage that `close` returns to. `open` leaves it alone, so a menu opened from COLLAPSED
  // closes to COLLAPSED. It is a ref because no rendered output depends on it.
  const rest = useRef(EXPANDED);
  // Read once per mounted button. The label's width is multiplied by it, so that larger system
  // text still fits.
  const [fontScale] = useState(() => PixelRatio.getFontScale());
  // Flattened into one object because the menu label needs `bottom` and `right` on their own.
  // Values in `position` override the default of 16.
  const corner = StyleSheet.flatten([{ bottom: 16, right: 16 }, position]);

  const glideTo = (value: number, duration = animationDuration) =>
    stage.set(withTiming(value, { duration }));

  // For resting stages only. Storing OPEN here would leave `close` with nowhere to go. If the menu
  // is open, settling also closes it.
  function settle(value: number) {
    rest.current = value;
    glideTo(value);
  }

  // There is no dependency list, so the handle is rebuilt after each render and uses the current
  // `animationDuration`.
  useImperativeHandle(ref, () => ({
    collapse: () => settle(COLLAPSED),
    expand: () => settle(EXPANDED),
  }));

  const more = useRef<View>(null);
  const firstChoice = useRef<View>(null);

  function open() {
    glideTo(OPEN);
    // The claim option still has `display: 'none'` when the glide starts. In browsers `giveFocus`
    // therefore tries again in the next frames.
    giveFocus(firstChoice.current);
  }

  function close() {
    // `useEscape` is given this function whether or not the menu is open. Without the check, a
    // call at a resting stage would move the focus to the chevron.
    if (stage.get() <= COLLAPSED) return;
    glideTo(rest.current);
    giveFocus(more.current);
  }
  useEscape(close);

  // One flag for both actions, so a tap on one option also blocks the other during the pause. A
  // ref changes at once, without waiting for a render.
  const hasChosen = useRef(false);
  const choose = (start?: () => void) => () => {
    // The menu stays open for a moment after a choice. Ignore taps in this time, otherwise they
    // would call `start` again.
    if (hasChosen.current) return;
    hasChosen.current = true;
    // The timer is set before `start` runs, so the flag is cleared even if the callback throws.
    setTimeout(() => {
      hasChosen.current = false;
      glideTo(EXPANDED, RETURN);
    }, PAUSE);
    start?.();
  };
  // Shared by the pill itself and the label beside it in the open menu.
  const createTrip = choose(onRaiseTripRequest);

  const veil = useAnimatedStyle(() => ({
    display: shownInMenu(stage.get()),
    opacity: between(stage.get(), COLLAPSED, OPEN, 0, MAX_BACKDROP_OPACITY),
  }));
  // Rises by 52 + 8 = 60 when open, which clears the pill and leaves a gap of 8. The width unfolds
  // much sooner than the rise: it is at full scale by stage 1.1, when the option has moved only 6.
  const claim = useAnimatedStyle(() => ({
    display: shownInMenu(stage.get()),
    opacity: between(stage.get(), COLLAPSED, OPEN, 0, 1),
    transform: [
      {
        translateY: between(stage.get(), COLLAPSED, OPEN, 0, -BUTTON_HEIGHT - GAP_BETWEEN_BUTTONS),
      },
      { scaleX: between(stage.get(), COLLAPSED, 1.1, 0.1, 1) },
    ],
  }));
  const menuLabel = useAnimatedStyle(() => ({
    display: shownInMenu(stage.get()),
    opacity: between(stage.get(), COLLAPSED, OPEN, 0, 1),
    transform: [
      { translateY: between(stage.get(), COLLAPSED, OPEN, 10, 0) },
      { scaleX: between(stage.get(), COLLAPSED, 1.1, 0.1, 1) },
    ],
  }));
  const fill = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(
      stage.get(),
      [COLLAPSED, OPEN],
      [PRIMARY_BUTTON_COLOR, Color.WHITE],
    ),
  }));
  // With the label, line and chevron at zero width, the open pill measures 14 + 24 + 14 = 52, the
  // same as its height, so it becomes a circle around the icon.
  const main = useAnimatedStyle(() => ({
    paddingLeft: between(stage.get(), COLLAPSED, OPEN, 16, 14),
    paddingRight: between(stage.get(), COLLAPSED, OPEN, 10, 14),
  }));
  // At a font scale of 1, the width shrinks from 76 through 38 at stage 0.5 to 0. The text inside
  // keeps a fixed width of 85 times the scale, so it is cut off by the moving edge and not
  // squeezed.
  const label = useAnimatedStyle(() => ({
    width: between(stage.get(), EXPANDED, COLLAPSED, 76 * fontScale, 0),
    paddingLeft: between(stage.get(), EXPANDED, COLLAPSED, 4, 0),
    opacity: between(stage.get(), EXPANDED, COLLAPSED, 1, 0),
  }));
  const line = useAnimatedStyle(() => ({
    width: between(stage.get(), COLLAPSED, OPEN, SEPARATOR_WIDTH, 0),
  }));
  // Hidden only once the menu is fully open, so the chevron can be seen shrinking. It is displayed
  // again as soon as closing begins, which lets it take the focus back.
  const chevron = useAnimatedStyle(() => ({
    display: stage.get() < OPEN ? 'flex' : 'none',
    width: between(stage.get(), COLLAPSED, OPEN, CHEVRON_WIDTH, 0),
  }));

  return (
    <>
      <Animated.View style={[StyleSheet.absoluteFill, styles.veil, veil]}>
        <FTouchableOpacity
          accessible={false}
          focusable={false}
          onPress={close}
          style={styles.whole}
        />
      </Animated.View>
      <Animated.View style={[styles.pinned, corner, claim]}>
        <FTouchableOpacity
          ref={firstChoice}
          accessibilityRole="button"
          testID="claimAnExpensePressed"
          onPress={choose(onCreateExpense)}
          style={styles.claim}
        >
          <CardText type="medium" size={14} color={Color.TWILIGHT_BLUE}>
            {Strings.claimExpense}
          </CardText>
          <View style={styles.circle}>
            <NewExpense />
          </View>
        </FTouchableOpacity>
      </Animated.View>
      <Animated.View
        style={[
          styles.pinned,
          { bottom: corner.bottom, right: corner.right, marginRight: BUTTON_HEIGHT + 16 },
          menuLabel,
        ]}
      >
        <FTouchableOpacity
          accessibilityRole="button"
          testID="raiseATripPressed"
          onPress={createTrip}
          style={styles.menuLabel}
        >
          <CardText type="medium" size={14} color={Color.TWILIGHT_BLUE}>
            {Strings.createTrip}
          </CardText>
        </FTouchableOpacity>
      </Animated.View>
      <Animated.View style={[styles.pinned, styles.pill, corner, fill]}>
        <View style={styles.parts}>
          <FTouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={Strings.createTrip}
            testID="createATripPressed"
            onPress={createTrip}
          >
            <Animated.View style={[styles.part, main]}>
              <NewTravel width={24} height={24} />
              <Animated.View style={[styles.label, label]}>
                <CardText
                  type="medium"
                  color={Color.TWILIGHT_BLUE}
                  numberOfLines={1}
                  style={{ width: 85 * fontScale }}
                >
                  {Strings.createTrip}
                </CardText>
              </Animated.View>
            </Animated.View>
          </FTouchableOpacity>
          <Animated.View style={[styles.line, line]} />
          <Animated.View style={chevron}>
            <FTouchableOpacity
              ref={more}
              accessibilityRole="button"
              accessibilityLabel={Strings.viewMore}
              testID="expandButton"
              onPress={open}
              style={[styles.part, styles.chevron]}
            >
              <ChevronDown stroke={Color.TWILIGHT_BLUE} style={styles.upwards} />
            </FTouchableOpacity>
          </Animated.View>
        </View>
      </Animated.View>
    </>
  );
}

/**
 * A radius of 62 exceeds half the height of 52, which gives fully round ends. The pill carries the
 * shadow while `parts` inside it does the clipping, because on iOS clipping a view also cuts off
 * its shadow.
 */
const styles = StyleSheet.create({
  veil: { backgroundColor: Color.WHITE },
  whole: { flex: 1 },
  pinned: { position: 'absolute' },
  claim: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  circle: {
    ...shadowObj,
    width: BUTTON_HEIGHT,
    height: BUTTON_HEIGHT,
    borderRadius: 62,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Color.WHITE,
  },
  menuLabel: { height: BUTTON_HEIGHT, justifyContent: 'center' },
  pill: { ...shadowObj, height: BUTTON_HEIGHT, borderRadius: 62 },
  parts: {
    height: BUTTON_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 62,
    overflow: 'hidden',
  },
  part: { height: BUTTON_HEIGHT, flexDirection: 'row', alignItems: 'center', overflow: 'hidden' },
  label: { overflow: 'hidden' },
  line: { height: 32, backgroundColor: Color.GOLDEN_ROD },
  chevron: { width: CHEVRON_WIDTH, paddingLeft: 10 },
  upwards: { transform: [{ rotate: '180deg' }] },
});
