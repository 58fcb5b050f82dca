import { lazyScreen } from '#/core/lazyScreen';

export { UnbuiltScreen as EditProfileScreen } from '#/core/unbuilt';
export { profileSaga } from './saga';
export const ProfileScreen = lazyScreen(() => import('./ProfileScreen'));
