import { type ViewStyle } from 'react-native';

/** Around what rests outside the edges of the page until it comes in. */
export const clipped: ViewStyle = { overflow: 'hidden' };
