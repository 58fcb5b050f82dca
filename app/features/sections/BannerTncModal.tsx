import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { FBottomSheet, type SheetHandle } from '#/core/components';
import { lazyPart } from '#/core/components/lazyPart';
import { useAppSelector } from '#/state/store/hooks';

export interface BannerTncHandle {
  openModal: () => void;
}

const BannerTerms = lazyPart(() => import('./BannerTerms'));

/** Explains the promise behind a banner. The caller also has to load the text. */
export function BannerTncModal({ ref }: { ref: Ref<BannerTncHandle> }) {
  const sheet = useRef<SheetHandle>(null);
  useImperativeHandle(ref, () => ({ openModal: () => sheet.current?.present() }), []);
  return (
    <FBottomSheet ref={sheet}>
      <CloseAfterFailure close={() => sheet.current?.dismiss()} />
      <BannerTerms />
    </FBottomSheet>
  );
}

/**
 * This component is inside the sheet, so that it is mounted only while the sheet is open. Otherwise
 * the closed sheets of other pages would handle the error too.
 */
function CloseAfterFailure({ close }: { close: () => void }) {
  const hasError = useAppSelector(({ homeReducer }) => homeReducer.bannerHasError);
  useEffect(() => {
    if (!hasError) return;
    const timer = setTimeout(close, 500);
    return () => clearTimeout(timer);
  });
  return null;
}
