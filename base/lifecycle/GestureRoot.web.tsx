/** Browsers recognise gestures without it, and are spared its library at the start. */
export { View as GestureRoot } from 'react-native';
