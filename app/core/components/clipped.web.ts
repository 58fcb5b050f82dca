import { type ViewStyle } from 'react-native';

/** Not `hidden`: browsers scroll hidden content into view when it gets the focus. */
export const clipped = { overflow: 'clip' } as unknown as ViewStyle;
