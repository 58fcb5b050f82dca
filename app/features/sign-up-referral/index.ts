import { lazyScreen } from '#/core/lazyScreen';

export { watchSignUpReferral } from './saga';
export { signUpReferralReducer } from './slice';
export const SignUpReferral = lazyScreen(() => import('./SignUpReferral'));
