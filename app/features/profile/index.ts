import { lazyScreen } from '#/core/lazyScreen';

export { profileSaga } from './saga';
export const ProfileScreen = lazyScreen(() => import('./ProfileScreen'), 'later');
