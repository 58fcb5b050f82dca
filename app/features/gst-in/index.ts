export {
  unbuiltReducer as gstInReducer,
  unbuiltSaga as GstInSearchWatcher,
  UnbuiltScreen as GstInScreen,
} from '#/core/unbuilt';
