import { StyleSheet, View } from 'react-native';
import { FTouchableOpacity } from '../../button/FTouchableOpacity';
import { Strings } from '../../strings/consumer';
import { FText } from '../../text/FText';
import { Color } from '../../theme/color';
import { DP } from '../../theme/dp';
import { getPluralText, joinWords, tID, wordsOf } from '../../utils';
import { Glyph } from '../Glyph';

export interface RecentSearchEntry {
  /** Name of the place. */
  cardSearchTitle: string;
  /** City of the place, if `cardSearchTitle` does not contain it. */
  city?: string;
  displayCheckIn?: string;
  displayCheckOut?: string;
  guests?: number | string;
}

interface RecentSearchItemProps {
  data: RecentSearchEntry;
  fnPressRecentItem: (cardSearchTitle: string, city?: string) => void;
  /** Position in the list. The test ids contain it. */
  index: number;
}

export function RecentSearchItem({ data, fnPressRecentItem, index }: RecentSearchItemProps) {
  const { cardSearchTitle, city } = data;
  return (
    <FTouchableOpacity
      testID={tID(`button-recentSearch-${index}`)}
      accessibilityRole="button"
      onPress={() => fnPressRecentItem(cardSearchTitle, city)}
      style={styles.card}
    >
      <View style={styles.texts}>
        <FText
          weight={500}
          numberOfLines={1}
          testID={tID(`value-recentSearchTitle-${index}`)}
          style={styles.title}
        >
          {cardSearchTitle}
        </FText>
        <FText testID={tID(`value-recentSearchDetails-${index}`)} style={styles.details}>
          {detailsOf(data)}
        </FText>
      </View>
      <Glyph name="chevron-right" size={14} color={Color.GREY_7C} />
    </FTouchableOpacity>
  );
}

/**
 * Returns the city and, below it, the dates and the number of guests. The dates are missing if the
 * guest searched only for a place.
 */
function detailsOf({ city, displayCheckIn, displayCheckOut, guests }: RecentSearchEntry): string {
  const dates = joinWords([displayCheckIn, displayCheckOut].map(wordsOf));
  const count = wordsOf(guests);
  const people = count && `${count} ${getPluralText(Number(count), Strings.guest)}`;
  return joinWords([wordsOf(city), joinWords([dates, people], ', ')], '\n');
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    maxWidth: DP.match_width / 1.4,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: Color.CATSKILL_WHITE,
  },
  texts: { flexShrink: 1, paddingRight: 12 },
  title: { fontSize: 14 },
  details: { marginTop: 4, fontSize: 11, color: Color.GREY_7C },
});
