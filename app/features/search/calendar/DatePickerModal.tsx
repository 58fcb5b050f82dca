import { type Ref } from 'react';
import { ModalSheet, type SheetHandle } from '#/core/components';
import { selectGraceHour } from '#/state/home/selectors';
import { selectSearchCardData } from '#/state/search/selectors';
import { useAppSelector } from '#/state/store/hooks';
import { CalendarComponent, type CalendarComponentProps } from './CalendarComponent';

interface DatePickerModalProps extends Pick<
  CalendarComponentProps,
  'handleClose' | 'handleUpdateDataOfSheet'
> {
  ref: Ref<SheetHandle>;
  /** What is not given is taken from the search card. */
  checkIn?: string;
  checkOut?: string;
  withCheckOut?: boolean;
}

/** The sheet in which the guest chooses the dates of a stay. */
export function DatePickerModal({
  ref,
  checkIn,
  checkOut,
  withCheckOut,
  ...callbacks
}: DatePickerModalProps) {
  const card = useAppSelector(selectSearchCardData);
  const graceHour = useAppSelector(selectGraceHour);
  return (
    <ModalSheet ref={ref} name="Dates of your stay">
      <CalendarComponent
        startDate={checkIn || card.checkIn}
        endDate={checkOut || card.checkOut}
        withCheckout={withCheckOut || card.withCheckout}
        gracePeriodTime={graceHour}
        calendarDaysLimit={card.calendarDaysLimit ?? 365}
        {...callbacks}
      />
    </ModalSheet>
  );
}
