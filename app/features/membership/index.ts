import { lazyScreen } from '#/core/lazyScreen';

export { membershipSaga } from './saga';
export { membershipReducer } from './slice';
export const MembershipScreen = lazyScreen(() => import('./MembershipScreen'));
export const OrvaneMember = lazyScreen(() => import('./OrvaneMember'));
