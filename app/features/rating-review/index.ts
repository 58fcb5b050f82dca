import { lazyScreen } from '#/core/lazyScreen';

export { ratingReviewWatcher } from './saga';
export { ratingReducer } from './slice';

export const RatingReview = lazyScreen(() => import('./RatingReviewScreen'));
