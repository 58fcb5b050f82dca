import { View } from 'react-native';
import { type CoverableProps } from './sheet.types';

/**
 * Wraps content that can be covered by a sheet or layer. While it is covered, screen readers skip
 * it.
 */
export function Coverable({ isCovered, children }: CoverableProps) {
  return (
    // Without `collapsable={false}` Android creates this view only when the first sheet opens, and
    // removes and re-adds the whole navigator for it.
    <View collapsable={false} aria-hidden={isCovered} style={{ flex: 1 }}>
      {children}
    </View>
  );
}
