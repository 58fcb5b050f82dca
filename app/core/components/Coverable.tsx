import { AnnounceLater } from '@tarvilo/ui-kit';
import { View } from 'react-native';
import { type CoverableProps } from './sheet.types';

/**
 * Wraps content that can be covered by a sheet or layer. While it is covered, screen readers skip
 * it.
 */
export function Coverable({ isCovered, children }: CoverableProps) {
  return (
    // Without `collapsable={false}`, Android would create this view only when the first sheet
    // opens. Android would then remove the whole navigator and add it again inside the new view.
    <View collapsable={false} aria-hidden={isCovered} style={{ flex: 1 }}>
      <AnnounceLater isCovered={isCovered}>{children}</AnnounceLater>
    </View>
  );
}
