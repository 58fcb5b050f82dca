import { date } from '@tarvilo/base';
import { FImage, FText } from '@tarvilo/ui-kit';
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { getTabStop } from '#/core/components/choiceKeys';
import { Color, DP, ImageConst, Utils } from '#/core/constants';

export const DAY_HEIGHT = DP._40;

interface DayComponentProps {
  /** In the date format of the API. */
  day: string;
  /** "Check-in" or "Check-out". Undefined on all other days. */
  endMarker?: string;
  /** True if the stay includes the night before, or the night after this day. */
  joinsPrevious: boolean;
  joinsNext: boolean;
  isDisabled: boolean;
  /** True for last night, which can still be booked. */
  shouldMoonShow: boolean;
  onDateChange: (day: string) => void;
}

/**
 * One day of the calendar. `memo` makes sure that a choice renders only the days that it changes.
 */
export const DayComponent = memo(function DayComponent({
  day,
  endMarker,
  joinsPrevious,
  joinsNext,
  isDisabled,
  shouldMoonShow,
  onDateChange,
}: DayComponentProps) {
  const name = date(day).format('dddd, D MMMM YYYY');
  const number = Number(day.slice(-2));
  if (isDisabled) {
    return (
      <View
        accessible
        accessibilityRole="button"
        accessibilityLabel={name}
        aria-disabled
        style={styles.day}
      >
        <FText style={[styles.number, styles.outOfRange]}>{number}</FText>
      </View>
    );
  }

  const isInStay = !!endMarker || joinsPrevious || joinsNext;
  return (
    <Pressable
      testID={Utils.tID('button-day')}
      accessibilityRole="button"
      accessibilityLabel={endMarker ? `${name}, ${endMarker}` : name}
      accessibilityState={{ selected: isInStay }}
      aria-pressed={isInStay}
      onPress={() => onDateChange(day)}
      style={styles.day}
      {...getTabStop(!!endMarker)}
    >
      {joinsPrevious && <View style={[styles.band, styles.before]} />}
      {joinsNext && <View style={[styles.band, styles.after]} />}
      {endMarker && <View style={styles.disc} />}
      {shouldMoonShow && (
        <FImage
          testID={Utils.tID('image-moon-day')}
          source={ImageConst.moon()}
          tintColor={endMarker ? Color.WHITE : Color.THEME_BLUE}
          style={styles.moon}
        />
      )}
      <FText
        testID={Utils.tID('value-day')}
        weight={endMarker ? 700 : 400}
        style={[styles.number, endMarker && styles.onDisc]}
      >
        {number}
      </FText>
    </Pressable>
  );
});

const styles = StyleSheet.create({
  day: {
    flex: 1,
    height: DAY_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    // The browser's focus ring is as round as the day. It is inside the day, so that it does not
    // touch the neighbours. `zIndex` below keeps the coloured shapes from covering the ring.
    borderRadius: DAY_HEIGHT / 2,
    outlineOffset: -DP._2,
  },
  band: {
    position: 'absolute',
    zIndex: -1,
    // Slightly more than half, because 50% would leave a thin gap in the middle.
    width: '55%',
    height: DAY_HEIGHT,
    backgroundColor: Color.GREY_E8,
  },
  before: { left: 0 },
  after: { right: 0 },
  disc: {
    position: 'absolute',
    zIndex: -1,
    width: DAY_HEIGHT,
    height: DAY_HEIGHT,
    borderRadius: DAY_HEIGHT / 2,
    backgroundColor: Color.THEME_BLUE,
  },
  moon: { position: 'absolute', top: DP._3, width: DP._6, height: DP._6 },
  number: { fontSize: DP._14, color: Color.BLACK_80 },
  onDisc: { color: Color.WHITE },
  outOfRange: { color: Color.GREY_BD },
});
