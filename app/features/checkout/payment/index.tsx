import { type ComponentType } from 'react';
import { lazyPart } from '#/core/components/lazyPart';

/** Comes after the app's start, and leaves its place empty until then. */
function withPage<Props extends object>(load: () => Promise<ComponentType<Props>>) {
  return lazyPart(async () => ({ default: await load() }), 'soon');
}

export const DualButtonFooter = withPage(
  async () => (await import('./DualButtonFooter')).DualButtonFooter,
);
export const PaymentDetailBox = withPage(
  async () => (await import('./PaymentDetailBox')).PaymentDetailBox,
);
