import { FText, FTouchableOpacity } from '@tarvilo/ui-kit';
import { StyleSheet } from 'react-native';
import { Color } from '#/lib/theme/color';
import { openOutside } from '#/lib/utils/openOutside';

/**
 * Offers to open the page in a new tab. Many sites refuse to load in an iframe, and the browser
 * does not report that.
 */
export function FrameNotice({ address }: { address: string }) {
  if (address.startsWith(`${window.location.origin}/`)) return null;
  return (
    <FTouchableOpacity
      accessibilityRole="link"
      onPress={() => openOutside(address)}
      style={styles.notice}
    >
      <FText style={styles.text}>Page missing? Open it in a new tab</FText>
    </FTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  notice: { alignItems: 'center', padding: 12, backgroundColor: Color.GREY_F5 },
  text: { fontSize: 12, color: Color.BLUE_03 },
});
