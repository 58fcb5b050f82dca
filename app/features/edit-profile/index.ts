import { lazyScreen } from '#/core/lazyScreen';

export const EditProfileScreen = lazyScreen(() => import('./EditProfileScreen'));
