export { unbuiltSaga as offersWatcher, UnbuiltScreen as OffersScreen } from '#/core/unbuilt';
export { offerReducer } from '#/state/offers/slice';
