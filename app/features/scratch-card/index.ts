export {
  unbuiltReducer as scratchCardReducer,
  unbuiltSaga as watchScratchCardSaga,
  UnbuiltScreen as ScratchCardScreen,
  UnbuiltScreen as GetScratchCard,
} from '#/core/unbuilt';
