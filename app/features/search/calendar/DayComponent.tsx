import { date } from '@tarvilo/base';
import { FImage, FText } from '@tarvilo/ui-kit';
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { getTabStop } from '#/core/components/choiceKeys';
import { Color, DP, ImageConst, Utils } from '#/core/constants';

export const DAY_HEIGHT = DP._40;

interface DayComponentProps {
  /** An API date. */
  day: string;
  /** What the day is to the stay, in words, when it is its first or its last one. */
  endMarker?: string;
  /** Whether the stay comes from the day before, and whether it goes on to the next. */
  joinsPrevious: boolean;
  joinsNext: boolean;
  isDisabled: boolean;
  /** The night that has begun already. */
  shouldMoonShow: boolean;
  onDateChange: (day: string) => void;
}

/** One day of the calendar. A choice draws only the days that it changes. */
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
    // The browser's focus ring: as round as the day, and clear of its neighbours. What lies below
    // the number would cover it.
    borderRadius: DAY_HEIGHT / 2,
    outlineOffset: -DP._2,
  },
  band: {
    position: 'absolute',
    zIndex: -1,
    // A little over the middle, or a thin gap would show there.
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
