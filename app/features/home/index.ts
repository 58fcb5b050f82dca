export { HomeScreen } from './HomeScreen';
export { homeSaga } from './saga';
export { homeReducer } from './slice';
