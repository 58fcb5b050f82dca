/*
 * Shows both ends of a stay with the number of nights between them, and slides a small pointer to
 * the end that is chosen next. A press on an end changes nothing here: it calls `onChooseEnd`, and
 * the new `isChoosingCheckOut` comes back in the stay. This one flag decides the highlighted
 * label, the accessibility state and the target of the pointer. The only state kept here is the
 * animated position of the pointer.
 */
import { date, DateFormat } from '@tarvilo/base';
import { FImage, FText, FTouchableOpacity } from '@tarvilo/ui-kit';
import { useEffect, useState } from 'react';
import {
  Animated,
  Easing,
  StyleSheet,
  View,
  type ViewStyle,
  useWindowDimensions,
} from 'react-native';
import { Color, DP, ImageConst, Strings, Utils } from '#/core/constants';
import { nativeDriver } from '#/lib/nativeDriver';
import { countNights } from '#/state/search/stay';
import { type Stay } from './stay';

interface StayStripProps {
  stay: Stay;
  /**
   * Gets true for a press on the check-out and false for one on the check-in.
   */
  onChooseEnd: (isChoosingCheckOut: boolean) => void;
}

const { CHECK_IN, CHECK_OUT, SELECT_A_DATE } = Strings.CALENDAR;

/** Check-in and check-out, with a pointer at the one that the guest chooses next. */
export function StayStrip({ stay, onChooseEnd }: StayStripProps) {
  const { checkIn, checkOut, isChoosingCheckOut } = stay;
  // The moon and the number are drawn only for a count above zero, so the space between the ends
  // is empty otherwise.
  const nights = countNights(checkIn, checkOut);
  return (
    <View style={styles.strip}>
      <Pointer isAtCheckOut={isChoosingCheckOut} />
      <StayEnd
        label={CHECK_IN}
        day={checkIn}
        isActive={!isChoosingCheckOut}
        onPress={() => onChooseEnd(false)}
        testIDs={{ button: 'button-checkIn', label: 'lable-checkIn', value: 'value-checkin' }}
      />
      {nights > 0 && (
        <View style={styles.nights}>
          <FImage
            testID={Utils.tID('image-moon')}
            source={ImageConst.moon()}
            width={DP._16}
            height={DP._16}
          />
          <FText testID={Utils.tID('value-numberOfNights')} style={styles.label}>
            {Utils.getPluralText(nights, 'night', false, true)}
          </FText>
        </View>
      )}
      <StayEnd
        label={CHECK_OUT}
        day={checkOut}
        isActive={isChoosingCheckOut}
        onPress={() => onChooseEnd(true)}
        testIDs={{ button: 'button-checkOut', label: 'lable-checkOut', value: 'value-checkout' }}
        style={styles.checkOut}
      />
    </View>
  );
}

interface StayEndProps {
  label: string;
  day: string;
  isActive: boolean;
  onPress: () => void;
  /**
   * Names without the treatment by `Utils.tID`, which `StayEnd` applies itself.
   */
  testIDs: Record<'button' | 'label' | 'value', string>;
  style?: ViewStyle;
}

/**
 * One end of the stay as a single button. Label and value are joined for screen readers, for
 * example "Check-in, Tue, 31 Mar", or "Check-out, Select a date" while there is no date.
 */
function StayEnd({ label, day, isActive, onPress, testIDs, style }: StayEndProps) {
  const value = day ? date(day).format(DateFormat.HOTEL_CHECK_IN_DATE_FORMAT) : SELECT_A_DATE;
  return (
    <FTouchableOpacity
      testID={Utils.tID(testIDs.button)}
      accessibilityRole="button"
      accessibilityLabel={`${label}, ${value}`}
      accessibilityState={{ selected: isActive }}
      aria-pressed={isActive}
      activeOpacity={0.5}
      onPress={onPress}
      style={[styles.end, style]}
    >
      <FText
        testID={Utils.tID(testIDs.label)}
        weight={isActive ? 500 : 400}
        style={[styles.label, isActive && styles.active]}
      >
        {label}
      </FText>
      <FText
        testID={Utils.tID(testIDs.value)}
        weight={day ? 700 : 400}
        style={[styles.value, !day && styles.missing]}
      >
        {value}
      </FText>
    </FTouchableOpacity>
  );
}

/**
 * The position is kept as a share from 0 (check-in) to 1 (check-out) and turned into a distance
 * only while rendering. A new window width therefore moves the pointer without a new animation.
 */
function Pointer({ isAtCheckOut }: { isAtCheckOut: boolean }) {
  const { width } = useWindowDimensions();
  const target = isAtCheckOut ? 1 : 0;
  // The pointer starts at the other date, so that the guest sees it move.
  const [position] = useState(() => new Animated.Value(1 - target));

  // Runs after the first render and whenever the target changes. A new animation of the same value
  // replaces the running one and goes on from the current position, so quick presses do not make
  // the pointer jump.
  useEffect(() => {
    // The value drives only a transform, which the native driver can animate. It could not animate
    // a layout property such as `left`.
    Animated.timing(position, {
      toValue: target,
      duration: 200,
      easing: Easing.linear,
      useNativeDriver: nativeDriver,
    }).start();
  }, [position, target]);

  // The strip is taken to be as wide as the window. The pointer is 10 wide, from its two side
  // borders of 5, so it ends as far from the right edge as it starts from the left. In plain DP
  // numbers, a width of 360 gives a range from 34 to 360 - 10 - 34 = 316.
  const translateX = position.interpolate({
    inputRange: [0, 1],
    outputRange: [DP._34, width - DP._10 - DP._34],
  });
  return (
    <Animated.View
      testID={Utils.tID('lable-selectedUnderLine')}
      style={[styles.pointer, { transform: [{ translateX }] }]}
    />
  );
}

/**
 * `pointer` is positioned absolutely, so `space-between` divides the room among the two ends and
 * the nights only. In a narrow row `nights` gives way much more readily than the ends, 9 against
 * 1, but not below its `minWidth`.
 */
const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    // Includes the border.
    minHeight: DP._72 + DP._1,
    borderTopWidth: DP._1,
    borderTopColor: Color.GREY_E8,
  },
  end: {
    flexShrink: 1,
    alignSelf: 'stretch',
    justifyContent: 'center',
    gap: DP._4,
    paddingLeft: DP._16,
    paddingRight: DP._4,
  },
  checkOut: { alignItems: 'flex-end', paddingLeft: DP._4, paddingRight: DP._16 },
  label: { fontSize: DP._12, color: Color.GREY_7C },
  active: { color: Color.THEME_BLUE },
  value: { fontSize: DP._16, color: Color.BLACK_17 },
  missing: { color: Color.PAYNE_GREY },
  // With large text there is little room, so the moon moves above the number.
  nights: {
    flexShrink: 9,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: DP._4,
    minWidth: DP._48,
  },
  // A triangle: a coloured top border between two transparent ones.
  pointer: {
    position: 'absolute',
    top: 0,
    left: 0,
    borderTopWidth: DP._6,
    borderLeftWidth: DP._5,
    borderRightWidth: DP._5,
    borderColor: Color.TRANSPARENT,
    borderTopColor: Color.THEME_BLUE,
  },
});
