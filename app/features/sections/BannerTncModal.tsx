import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { FBottomSheet, type SheetHandle } from '#/core/components';
import { lazyPart } from '#/core/components/lazyPart';
import { useAppSelector } from '#/state/store/hooks';

export interface BannerTncHandle {
  openModal: () => void;
}

const BannerTerms = lazyPart(() => import('./BannerTerms'));

/** What the promise behind a banner means. Whoever opens the sheet has it loaded, too. */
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

/** Part of the open sheet, since other pages have closed ones that hear of the same failure. */
function CloseAfterFailure({ close }: { close: () => void }) {
  const hasError = useAppSelector(({ homeReducer }) => homeReducer.bannerHasError);
  useEffect(() => {
    if (!hasError) return;
    const timer = setTimeout(close, 500);
    return () => clearTimeout(timer);
  });
  return null;
}
