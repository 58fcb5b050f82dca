export {
  unbuiltReducer as travellerDetailsReducer,
  unbuiltSaga as travellerDetailsWatcher,
  UnbuiltScreen as PDPViewOffers,
} from '#/core/unbuilt';
