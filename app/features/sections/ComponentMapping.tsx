import { type PropsWithChildren, useDeferredValue, useRef, useState } from 'react';
import { LoginSheet, ModalSheet, type SheetHandle } from '#/core/components';
import { lazyPart } from '#/core/components/lazyPart';
import { type PageSections } from '#/state/home/types';
import { selectIsLoggedIn } from '#/state/profile/selectors';
import { useAppSelector } from '#/state/store/hooks';
import { type BannerTncHandle, BannerTncModal } from './BannerTncModal';
import { drawSections } from './drawSections';
import { useSectionPresses } from './useSectionPresses';

interface ComponentMappingProps extends PropsWithChildren {
  data?: PageSections | null;
  /** A value of `AppSourceAndTag`. */
  source: string;
}

const SubscribeDeals = lazyPart(() => import('./SubscribeDeals'));

/**
 * Renders the sections that the server has composed, in its order, then `children`, and the sheets
 * that the sections open.
 */
export function ComponentMapping({ data, source, children }: ComponentMappingProps) {
  const { page, isComplete } = useFirstSectionsFirst(data ?? noSections);
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  const title = useAppSelector(
    ({ homeReducer }) => homeReducer.homeData?.bannerSignup?.action?.actionTitle,
  );

  const signIn = useRef<SheetHandle>(null);
  const subscription = useRef<SheetHandle>(null);
  const terms = useRef<BannerTncHandle>(null);
  const presses = useSectionPresses({
    openSignIn: () => signIn.current?.present(),
    openSubscription: () => subscription.current?.present(),
    openTerms: () => terms.current?.openModal(),
  });

  return (
    <>
      {drawSections({ page, source, isLoggedIn, presses })}
      {isComplete && children}
      <LoginSheet ref={signIn} title={title} />
      <ModalSheet ref={subscription}>
        <SubscribeDeals />
      </ModalSheet>
      <BannerTncModal ref={terms} />
    </>
  );
}

const noSections: PageSections = {};

/** This many sections fill a phone, together with what is above them. */
const IN_SIGHT = 4;

/** Renders the visible sections first, the others later, so that the guest can already search. */
function useFirstSectionsFirst(data: PageSections) {
  const [inSight] = useState(() => Object.fromEntries(Object.entries(data).slice(0, IN_SIGHT)));
  const page = useDeferredValue(data, inSight);
  return { page, isComplete: page !== inSight };
}
