export {
  unbuiltReducer as ratingReducer,
  unbuiltSaga as ratingReviewWatcher,
  UnbuiltScreen as RatingReview,
} from '#/core/unbuilt';
