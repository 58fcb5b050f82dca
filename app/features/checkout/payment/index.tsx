import { type ComponentType, Suspense } from 'react';
import { lazyPart } from '#/core/components/lazyPart';

/** Comes after the app's start, and leaves its place empty until then. */
function withPage<Props extends object>(load: () => Promise<ComponentType<Props>>) {
  const Part = lazyPart(async () => ({ default: await load() }), 'soon');
  return function PartOfPage(props: Props) {
    return (
      <Suspense>
        <Part {...props} />
      </Suspense>
    );
  };
}

export const DualButtonFooter = withPage(
  async () => (await import('./DualButtonFooter')).DualButtonFooter,
);
export const PaymentDetailBox = withPage(
  async () => (await import('./PaymentDetailBox')).PaymentDetailBox,
);
