export {
  unbuiltReducer as travelerReducer,
  unbuiltSaga as TravelerSearchWatcher,
  UnbuiltScreen as TravelerScreen,
} from '#/core/unbuilt';
