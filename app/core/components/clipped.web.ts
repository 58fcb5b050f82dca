import { type ViewStyle } from 'react-native';

/** Browsers scroll whatever is merely hidden into view when it gets the focus. */
export const clipped = { overflow: 'clip' } as unknown as ViewStyle;
