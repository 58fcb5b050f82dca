import { Suspense } from 'react';
import { lazyPart } from '#/core/components/lazyPart';
import { type DualButtonFooterProps } from './DualButtonFooter';

const Footer = lazyPart(async () => {
  const { DualButtonFooter: loaded } = await import('./DualButtonFooter');
  return { default: loaded };
});

/** Comes with the page of a hotel, not with the app's start. */
export const DualButtonFooter = (props: DualButtonFooterProps) => (
  <Suspense>
    <Footer {...props} />
  </Suspense>
);
