/*
 * Draws the row of the hotel list that counts hotels still out of sight and urges the guest to
 * book. It keeps no state, because `ResultsList` supplies the count and the handler with the row.
 * A press raises the limit for sold-out hotels there by 3, and the row is left out once the count
 * is 0.
 */
import { FText, FTouchableOpacity, Glyph } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { Color, DP, Strings } from '#/core/constants';

interface SoldOutBannerProps {
  /**
   * Hotels found minus hotels shown: 12 if 20 of 32 are in the list.
   */
  count: number;
  /**
   * Also requests the next page if the store does not hold all hotels yet.
   */
  onPress: () => void;
}

/** Shows how many hotels are sold out. Pressing the banner shows more of these hotels. */
export function SoldOutBanner({ count, onPress }: SoldOutBannerProps) {
  return (
    <FTouchableOpacity accessibilityRole="button" onPress={onPress} style={styles.banner}>
      <View style={styles.count}>
        <FText type="medium" style={styles.countText}>
          {`${count} ${Strings.BRAND_NAME}s already sold out`}
        </FText>
        <Glyph name="chevron-down" size={24} color={Color.PASTEL_RED} />
      </View>
      <View style={styles.advice}>
        <Glyph name="calendar-text" size={18} color={Color.WHITE} />
        <FText type="bold" style={styles.adviceText}>
          Your Dates Are in Demand, Book Now!
        </FText>
      </View>
    </FTouchableOpacity>
  );
}

/**
 * The small margin around the white part lets the red of the banner show as a border, and
 * `overflow` clips both to the rounded corners.
 */
const styles = StyleSheet.create({
  banner: {
    marginBottom: DP._16,
    borderRadius: DP._4,
    overflow: 'hidden',
    backgroundColor: Color.PASTEL_RED,
  },
  count: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    margin: DP._1,
    paddingVertical: DP._12,
    paddingHorizontal: DP._16,
    backgroundColor: Color.WHITE,
  },
  countText: { flexShrink: 1, color: Color.PASTEL_RED },
  advice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DP._8,
    paddingVertical: DP._12,
    paddingHorizontal: DP._16,
  },
  adviceText: { flexShrink: 1, fontSize: DP._14, color: Color.WHITE },
});
