export { HomeScreen } from './HomeScreen';
export { watchFetchHomeData as homeSaga } from './saga';
