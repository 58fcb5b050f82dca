/*
 * Draws the months between two dates as a scrolling list below a fixed row of weekday names.
 * `listMonths` supplies the weeks, and each day gets its marker, bands and disabled state from a
 * comparison with the stay and the limits. No choice is stored here: a press reports the day
 * through `onDateChange`, and the new stay comes back as a prop. The list jumps to a month it has
 * not drawn yet, so the calculated heights must match the styles exactly.
 */
import { FText } from '@tarvilo/ui-kit';
import { useMemo, useState } from 'react';
import { FlatList, StyleSheet, View, useWindowDimensions } from 'react-native';
import { getArrowKeys } from '#/core/components/choiceKeys';
import { Color, DP, Strings } from '#/core/constants';
import { DAY_HEIGHT, DayComponent } from './DayComponent';
import { listMonths, type Month } from './months';
import { type Stay } from './stay';

interface MonthListProps {
  stay: Stay;
  minDate: string;
  maxDate: string;
  isGracePeriodRunning: boolean;
  onDateChange: (day: string) => void;
}

const { CHECK_IN, CHECK_OUT } = Strings.CALENDAR;
/**
 * Up and down move by 7, because a row holds one week.
 */
const arrowKeys = getArrowKeys({ ArrowLeft: -1, ArrowRight: 1, ArrowUp: -7, ArrowDown: 7 });
const WEEKDAYS = ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'];

/** The months from `minDate` to `maxDate`, scrolled to the check-in. */
export function MonthList({
  stay: { checkIn, checkOut },
  minDate,
  maxDate,
  isGracePeriodRunning,
  onDateChange,
}: MonthListProps) {
  const window = useWindowDimensions();
  // In a low window, leave room for the rest of the sheet, but always show some weeks.
  const height = Math.min(DP._390, Math.max(DP._200, window.height - DP._248));
  // A new choice changes only the stay, so the months are not built again for it.
  const months = useMemo(() => listMonths(minDate, maxDate), [minDate, maxDate]);
  // Found once, for the first position only, so later choices do not look for it again. The result
  // is -1 if no month contains the check-in, and the list then starts at the first month.
  const [opening] = useState(() =>
    months.findIndex(({ weeks }) => weeks.some((week) => week.includes(checkIn))),
  );

  // Dates are compared as text, which works because they are written as year, month, day with
  // fixed widths. For a stay from 1 to 3 April, the 1st joins only the next day, the 2nd joins
  // both sides and the 3rd only the previous day. A place without a day gets an empty box, which
  // keeps the other days under their weekday.
  const drawDay = (day: string, place: number) =>
    day ? (
      <DayComponent
        key={place}
        day={day}
        endMarker={day === checkIn ? CHECK_IN : day === checkOut ? CHECK_OUT : undefined}
        joinsPrevious={day > checkIn && day <= checkOut}
        joinsNext={day >= checkIn && day < checkOut}
        isDisabled={day < minDate || day > maxDate}
        shouldMoonShow={isGracePeriodRunning && day === minDate}
        onDateChange={onDateChange}
      />
    ) : (
      <View key={place} style={styles.noDay} />
    );

  return (
    <View style={{ height }} {...arrowKeys}>
      <View aria-hidden style={styles.weekdays}>
        {WEEKDAYS.map((weekday) => (
          <FText key={weekday} style={styles.weekday}>
            {weekday}
          </FText>
        ))}
      </View>
      <FlatList
        data={months}
        keyExtractor={({ title }) => title}
        getItemLayout={(_, index) => ({
          index,
          length: getHeight(months[index]),
          offset: months.slice(0, index).reduce((sum, month) => sum + getHeight(month), 0),
        })}
        initialScrollIndex={Math.max(opening, 0)}
        initialNumToRender={1}
        maxToRenderPerBatch={1}
        showsVerticalScrollIndicator={false}
        renderItem={({ item: { title, weeks } }) => (
          <View style={styles.month}>
            <FText role="heading" weight={700} style={styles.title}>
              {title}
            </FText>
            {weeks.map((week, index) => (
              <View key={index} style={styles.week}>
                {week.map(drawDay)}
              </View>
            ))}
          </View>
        )}
      />
    </View>
  );
}

/**
 * The styles and `getHeight` both use these three heights. A height changed in only one of them
 * would make the list open at the wrong place.
 */
const TITLE_HEIGHT = DP._40;
const WEEK_HEIGHT = DAY_HEIGHT + DP._6;
const SPACE_BELOW = DP._16;

/**
 * In plain DP numbers, a month of five weeks is 40 + 5 * 46 + 16 = 286 high. A missing month
 * counts as one without weeks.
 */
const getHeight = (month?: Month) =>
  TITLE_HEIGHT + (month?.weeks.length ?? 0) * WEEK_HEIGHT + SPACE_BELOW;

const styles = StyleSheet.create({
  weekdays: {
    flexDirection: 'row',
    paddingHorizontal: DP._12,
    paddingBottom: DP._8,
    borderBottomWidth: DP._1,
    borderBottomColor: Color.GREY_E8,
  },
  weekday: { flex: 1, textAlign: 'center', fontSize: DP._14, color: Color.BLACK_38 },
  month: { paddingHorizontal: DP._12, paddingBottom: SPACE_BELOW },
  title: {
    height: TITLE_HEIGHT,
    paddingTop: DP._12,
    textAlign: 'center',
    fontSize: DP._14,
    color: Color.BLACK_80,
  },
  week: { flexDirection: 'row', height: WEEK_HEIGHT, alignItems: 'center' },
  noDay: { flex: 1 },
});
