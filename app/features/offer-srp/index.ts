export {
  unbuiltReducer as offerSrpReducer,
  unbuiltSaga as offerSrpWatcher,
  UnbuiltScreen as OfferSrpScreen,
} from '#/core/unbuilt';
