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
  /** Of `AppSourceAndTag`. */
  source: string;
}

const SubscribeDeals = lazyPart(() => import('./SubscribeDeals'));

/**
 * The sections of a page that the server composes, in its order, below them whatever is given, and
 * the sheets that they open.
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

/** Sections that fill a phone, together with what stands above them. */
const IN_SIGHT = 4;

/** Draws the sections in sight, then the others piece by piece: the guest may be searching by then. */
function useFirstSectionsFirst(data: PageSections) {
  const [inSight] = useState(() => Object.fromEntries(Object.entries(data).slice(0, IN_SIGHT)));
  const page = useDeferredValue(data, inSight);
  return { page, isComplete: page !== inSight };
}
