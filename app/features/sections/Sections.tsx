/*
 * Draws a server-composed page in one pass, followed by `children` and the three sheets that
 * presses open. The component holds a ref to each sheet and hands openers to `useSectionPresses`.
 * The handlers that come back go to `drawSections`, so a press travels from a section through a
 * handler to a sheet.
 */
import { type PropsWithChildren, useEffect, useRef } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LoginUi, ModalSheet, type SheetHandle } from '#/core/components';
import { type PageSections } from '#/state/home/types';
import { selectIsLoggedIn } from '#/state/profile/selectors';
import { useAppSelector } from '#/state/store/hooks';
import { BannerTncModal, type BannerTncHandle } from './BannerTncModal';
import { drawSections } from './drawSections';
import { SubscribeDeals } from './SubscribeDeals';
import { useSectionPresses } from './useSectionPresses';

export interface SectionsProps extends PropsWithChildren {
  data?: PageSections | null;
  /** Of `AppSourceAndTag`. */
  source: string;
}

/** All sections, and the sheets that they open. */
export function Sections({ data, source, children }: SectionsProps) {
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  const recentSearches = useAppSelector(({ searchReducer }) => searchReducer.recentSearches);
  const title = useAppSelector(
    ({ homeReducer }) => homeReducer.homeData?.bannerSignup?.action?.actionTitle,
  );
  const { bottom } = useSafeAreaInsets();

  const signIn = useRef<SheetHandle>(null);
  const subscription = useRef<SheetHandle>(null);
  const terms = useRef<BannerTncHandle>(null);
  // The refs are read when a press happens, not now: during the first render they are still null.
  const presses = useSectionPresses({
    openSignIn: () => signIn.current?.present(),
    openSubscription: () => subscription.current?.present(),
    openTerms: () => terms.current?.openModal(),
  });

  // Closes the sign-in sheet as soon as the store says that the guest is logged in. Logging out
  // does nothing here.
  useEffect(() => {
    if (isLoggedIn) signIn.current?.dismiss();
  }, [isLoggedIn]);

  return (
    <>
      {drawSections({ page: data ?? {}, source, isLoggedIn, recentSearches, presses })}
      {children}
      <ModalSheet ref={signIn}>
        <LoginUi title={title ?? ''} paddingBottom={bottom} />
      </ModalSheet>
      <ModalSheet ref={subscription}>
        <SubscribeDeals />
      </ModalSheet>
      <BannerTncModal ref={terms} />
    </>
  );
}

export default Sections;
