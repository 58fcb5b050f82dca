import { type ViewStyle } from 'react-native';

/**
 * The value is not `hidden`, because browsers scroll hidden content into view when it gets the
 * focus.
 */
export const clipped = { overflow: 'clip' } as unknown as ViewStyle;
