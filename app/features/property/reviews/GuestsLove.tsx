/*
 * Shows the given keywords as a wrapping row of chips under a small title, and nothing at all if
 * there are none, so no title is left without words.
 */
import { FText } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { Color, DP } from '#/core/constants';
import { CONSTANTS } from '#/state/property/constants';

/** Words that are frequent in the reviews of the hotel. */
export function GuestsLove({ keywords }: { keywords: string[] }) {
  // Each keyword is also its React key below, so the list must not hold the same word twice.
  if (keywords.length === 0) return null;
  return (
    <View style={styles.block}>
      <FText style={styles.title}>{CONSTANTS.GUEST_LOVE}</FText>
      <View style={styles.chips}>
        {keywords.map((keyword) => (
          <FText key={keyword} style={styles.chip}>
            {keyword}
          </FText>
        ))}
      </View>
    </View>
  );
}

/**
 * The chips are text elements with their own background. On iOS a text needs overflow hidden for
 * its rounded corners to clip that background.
 */
const styles = StyleSheet.create({
  block: { gap: DP._8, marginBottom: DP._16 },
  title: { fontSize: DP._12, color: Color.GREY_7C },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: DP._8 },
  chip: {
    overflow: 'hidden',
    paddingVertical: DP._5,
    paddingHorizontal: DP._12,
    borderRadius: DP._14,
    fontSize: DP._12,
    color: Color.DARK_BLUE_GREY,
    backgroundColor: Color.PALE_BLUE_GRAY,
  },
});
