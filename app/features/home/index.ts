export { askForHome } from './api';
export { HomeScreen } from './HomeScreen';
export { homeSaga } from './saga';
