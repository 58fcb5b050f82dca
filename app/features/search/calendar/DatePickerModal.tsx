import { type Ref } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ModalSheet } from '../../../core/components/ModalSheet';
import { type SheetHandle } from '../../../core/components/sheet.types';
import { DP } from '../../../core/constants';
import { selectSearchCardData } from '../../../core/search/selectors';
import { useAppSelector } from '../../../core/store/storeRef';
import { CalendarComponent, type CalendarComponentProps } from './CalendarComponent';

type DatePickerModalProps = Pick<
  CalendarComponentProps,
  'handleClose' | 'handleUpdateDataOfSheet'
> & { ref: Ref<SheetHandle> };

/** The sheet in which the guest chooses the dates of the search card. */
export function DatePickerModal({ ref, ...callbacks }: DatePickerModalProps) {
  const {
    checkIn,
    checkOut,
    withCheckout,
    calendarDaysLimit = 365,
  } = useAppSelector(selectSearchCardData);
  const graceHour = useAppSelector(({ homeReducer }) => homeReducer.homeData?.graceBookingHour);
  const { bottom } = useSafeAreaInsets();
  return (
    <ModalSheet ref={ref} style={{ paddingBottom: DP._24 + bottom }}>
      <CalendarComponent
        startDate={checkIn}
        endDate={checkOut}
        withCheckout={withCheckout}
        gracePeriodTime={graceHour ?? 0}
        calendarDaysLimit={calendarDaysLimit}
        {...callbacks}
      />
    </ModalSheet>
  );
}
