/*
 * Shows the calendar in a sheet and connects it to the search card in the store. The dates and
 * limits come from selectors, and the calendar hands back a stay only when the guest applies it.
 * That stay is dispatched first, and then the sheet is dismissed through the `ref` that the parent
 * passed in.
 */
import { type RefObject } from 'react';
import { ModalSheet, type SheetHandle } from '#/core/components';
import { selectGraceHour } from '#/state/home/selectors';
import { selectSearchCardData } from '#/state/search/selectors';
import { updateSearchCardData } from '#/state/search/slice';
import { useAppDispatch, useAppSelector } from '#/state/store/hooks';
import { CalendarComponent } from './CalendarComponent';

export function DatePickerModal({ ref }: { ref: RefObject<SheetHandle | null> }) {
  const dispatch = useAppDispatch();
  const card = useAppSelector(selectSearchCardData);
  const graceHour = useAppSelector(selectGraceHour);
  return (
    <ModalSheet ref={ref} name="Dates of your stay">
      <CalendarComponent
        startDate={card.checkIn}
        endDate={card.checkOut}
        withCheckout={card.withCheckout}
        gracePeriodTime={graceHour}
        calendarDaysLimit={card.calendarDaysLimit ?? 365}
        handleUpdateDataOfSheet={(stay) => dispatch(updateSearchCardData(stay))}
        handleClose={() => ref.current?.dismiss()}
      />
    </ModalSheet>
  );
}
