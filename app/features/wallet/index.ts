export {
  unbuiltReducer as walletReducer,
  unbuiltSaga as walletSaga,
  UnbuiltScreen as WalletScreen,
} from '#/core/unbuilt';
