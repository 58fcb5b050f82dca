import { lazyScreen } from '#/core/lazyScreen';

export const HelpAndSupportScreen = lazyScreen(() => import('./HelpAndSupportScreen'));
