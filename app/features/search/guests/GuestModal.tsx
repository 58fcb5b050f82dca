/*
 * Turns the `open` prop into calls on the sheet's handle, and saves the number of guests that the
 * card reports. The number goes to the store, and comes back to the card from there.
 */
import { useEffect, useRef } from 'react';
import { GuestPickerCtaClicked } from '#/core/analytics';
import { FBottomSheet, type SheetHandle } from '#/core/components';
import { selectSearchCardData } from '#/state/search/selectors';
import { updateSearchCardData } from '#/state/search/slice';
import { useAppDispatch, useAppSelector } from '#/state/store/hooks';
import { GuestPickerCard } from './GuestPickerCard';

interface GuestModalProps {
  open: boolean;
  /** Called whenever the sheet has closed, even without a choice. */
  handleClose: () => void;
}

export function GuestModal({ open, handleClose }: GuestModalProps) {
  const dispatch = useAppDispatch();
  const { guests } = useAppSelector(selectSearchCardData);
  const sheet = useRef<SheetHandle>(null);

  // The parent has to set `open` to false in handleClose, even if the guest dismissed the sheet.
  // Otherwise the next `true` would be no change, and this effect would not present the sheet
  // again.
  useEffect(() => {
    if (open) sheet.current?.present();
    else sheet.current?.dismiss();
  }, [open]);

  function select(count: number) {
    GuestPickerCtaClicked({ label: count });
    dispatch(updateSearchCardData({ guests: count }));
    handleClose();
  }

  return (
    <FBottomSheet ref={sheet} onDismiss={handleClose}>
      <GuestPickerCard valueToBeShown={guests} onSelectGuest={select} />
    </FBottomSheet>
  );
}
