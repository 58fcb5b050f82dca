export {
  unbuiltReducer as referAndEarnReducer,
  unbuiltSaga as referAndEarnSaga,
  UnbuiltScreen as ReferAndEarnScreen,
} from '#/core/unbuilt';
