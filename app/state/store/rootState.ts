/**
 * The state of the whole app. Each slice adds its own member from its own module:
 *
 *     declare module './rootState' {
 *       interface RootState { walletReducer: WalletState }
 *     }
 *
 * so that the core has the type of every feature's state without importing a feature.
 */
// eslint-disable-next-line @typescript-eslint/no-empty-object-type
export interface RootState {}
