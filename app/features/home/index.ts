export { HomeScreen } from './HomeScreen';
export { homeSaga } from './saga';
