import { type ViewStyle } from 'react-native';

/** Style for a view whose content starts outside its edges and slides in. */
export const clipped: ViewStyle = { overflow: 'hidden' };
