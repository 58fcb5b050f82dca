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
 * Rendered inside the sheet, so that only an open sheet handles the error. Other pages have such a
 * sheet too.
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
