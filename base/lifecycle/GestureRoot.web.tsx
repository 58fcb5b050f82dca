/**
 * In browsers gestures work without a root, so the first page need not load the gesture library.
 */
export { View as GestureRoot } from 'react-native';
