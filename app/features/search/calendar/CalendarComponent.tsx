import { date, DateFormat } from '@tarvilo/base';
import { Button, FImage, FText } from '@tarvilo/ui-kit';
import { useCallback, useMemo, useReducer } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { DatePickerProfileCtaClicked } from '#/core/analytics';
import { Color, DP, ImageConst, Strings, Utils } from '#/core/constants';
import { getBookableStay } from '#/state/search/stay';
import { MonthList } from './MonthList';
import { getInitialCalendarData } from './selectableDays';
import { chooseStay } from './stay';
import { StayStrip } from './StayStrip';

interface CalendarComponentProps {
  startDate?: string;
  endDate?: string;
  /** True if the first day that the guest presses is the check-out. */
  withCheckout?: boolean;
  /** The hour until which last night can still be booked. */
  gracePeriodTime: number;
  /** Number of days that can be chosen. */
  calendarDaysLimit: number;
  handleUpdateDataOfSheet: (stay: ReturnType<typeof getBookableStay>) => void;
  handleClose: () => void;
}

const { APPLY_DATES, LATE_NIGHT_CHECK_IN } = Strings.CALENDAR;

/** Lets the guest change the given dates. The caller gets the new ones only after "Apply". */
export function CalendarComponent({
  startDate,
  endDate,
  withCheckout,
  gracePeriodTime,
  calendarDaysLimit,
  handleUpdateDataOfSheet,
  handleClose,
}: CalendarComponentProps) {
  // `useMemo` keeps the days. Otherwise a day could disappear while the guest is choosing.
  const days = useMemo(
    () => getInitialCalendarData(gracePeriodTime, calendarDaysLimit),
    [gracePeriodTime, calendarDaysLimit],
  );
  const [stay, choose] = useReducer(chooseStay, undefined, () => ({
    ...getBookableStay({ checkIn: startDate, checkOut: endDate }, gracePeriodTime),
    isChoosingCheckOut: !!withCheckout,
  }));
  // `useCallback` keeps this function the same, because a new function would render all days again.
  const chooseDay = useCallback((day: string) => choose({ day }), []);

  function apply() {
    DatePickerProfileCtaClicked({ category: 'Search Modal' });
    // The calendar may have been open overnight, so the dates may be in the past.
    handleUpdateDataOfSheet(getBookableStay(stay, gracePeriodTime));
    handleClose();
  }

  return (
    <View style={styles.calendar}>
      <MonthList stay={stay} {...days} onDateChange={chooseDay} />
      {days.isGracePeriodRunning && (
        <View style={styles.notice}>
          <FImage
            source={ImageConst.moon()}
            tintColor={Color.THEME_BLUE}
            width={DP._14}
            height={DP._14}
          />
          <FText style={styles.noticeText}>
            {LATE_NIGHT_CHECK_IN}
            <FText weight={700} style={styles.noticeText}>
              {date(days.minDate).format(DateFormat.HOTEL_CHECK_IN_DATE_FORMAT)}
            </FText>
          </FText>
        </View>
      )}
      <StayStrip stay={stay} onChooseEnd={(isChoosingCheckOut) => choose({ isChoosingCheckOut })} />
      <Button
        testID={Utils.tID('button-applyDates')}
        textFont="medium"
        disabled={!stay.checkOut}
        onPress={apply}
        style={[styles.apply, !stay.checkOut && styles.applyOff]}
        textStyle={!stay.checkOut && styles.applyOffText}
      >
        {APPLY_DATES}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  // In browsers the window may be lower than the calendar, so let the calendar scroll.
  calendar: { flexShrink: 1, overflowY: 'auto' } as ViewStyle,
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: DP._6,
    paddingVertical: DP._8,
    backgroundColor: Color.GREY_E8,
  },
  noticeText: { fontSize: DP._12, color: Color.BLACK_80 },
  apply: { marginHorizontal: DP._16, borderRadius: DP._24, backgroundColor: Color.THEME_YELLOW },
  applyOff: { backgroundColor: Color.WHITE_DB },
  applyOffText: { color: Color.GREY_7C },
});
