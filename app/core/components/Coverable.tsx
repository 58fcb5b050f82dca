import { View } from 'react-native';
import { type CoverableProps } from './sheet.types';

/** What has something else in front of it. Screen readers pass over it. */
export function Coverable({ isCovered, children }: CoverableProps) {
  return (
    // Android would make a view that only lays out a real one with the first sheet, and thereby take the
    // whole navigator out and put it back.
    <View collapsable={false} aria-hidden={isCovered} style={{ flex: 1 }}>
      {children}
    </View>
  );
}
