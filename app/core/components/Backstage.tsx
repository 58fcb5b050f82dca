import { View } from 'react-native';
import { type BackstageProps } from './sheet.types';

/** What has something else in front of it. Screen readers pass over it. */
export function Backstage({ isCovered, children }: BackstageProps) {
  return (
    <View aria-hidden={isCovered} style={{ flex: 1 }}>
      {children}
    </View>
  );
}
