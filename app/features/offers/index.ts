export {
  unbuiltReducer as offerReducer,
  unbuiltSaga as offersWatcher,
  UnbuiltScreen as OffersScreen,
} from '#/core/unbuilt';
