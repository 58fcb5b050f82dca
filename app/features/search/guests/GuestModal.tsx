import { useEffect, useRef } from 'react';
import { GuestPickerCtaClicked } from '#/core/analytics';
import { FBottomSheet, type SheetHandle } from '#/core/components';
import { selectSearchCardData } from '#/state/search/selectors';
import { type SearchCardRecord, SearchSheetType } from '#/state/search/types';
import { useAppSelector } from '#/state/store/hooks';
import { GuestPickerCard } from './GuestPickerCard';

interface GuestModalProps {
  open?: boolean;
  /** What is not given is taken from the search card. */
  guest?: number;
  handleUpdateDataOfSheet: (sheet: SearchSheetType, data: SearchCardRecord) => void;
  /** Called whenever the sheet has closed, with or without a choice. */
  handleClose: () => void;
}

/** The sheet in which the guest chooses how many people stay. */
export function GuestModal({
  open = false,
  guest,
  handleUpdateDataOfSheet,
  handleClose,
}: GuestModalProps) {
  const { guests } = useAppSelector(selectSearchCardData);
  const sheet = useRef<SheetHandle>(null);

  useEffect(() => {
    if (open) sheet.current?.present();
    else sheet.current?.dismiss();
  }, [open]);

  function select(count: number) {
    GuestPickerCtaClicked({ label: count });
    handleUpdateDataOfSheet(SearchSheetType.GUEST, { guests: count });
    handleClose();
  }

  return (
    <FBottomSheet ref={sheet} onDismiss={handleClose}>
      <GuestPickerCard valueToBeShown={guest || guests} onSelectGuest={select} />
    </FBottomSheet>
  );
}
