export {
  unbuiltReducer as discoverReducer,
  unbuiltSaga as DiscoverSaga,
  UnbuiltScreen as DiscoverScreen,
} from '#/core/unbuilt';
