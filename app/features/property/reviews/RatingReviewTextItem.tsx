/*
 * Draws one review, either as a card in a sideways strip or as a full-width row of a list. The
 * position in the list chooses the badge colours and the spacing of the first row. Frame makes the
 * whole review pressable if there is a handler and a plain view otherwise, so the content is
 * written once for both uses.
 */
import { DateFormat } from '@tarvilo/base';
import { FText, FTouchableOpacity, Separator } from '@tarvilo/ui-kit';
import { type PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Color, DP, Utils } from '#/core/constants';
import { CharacterStyleEnum } from '#/state/property/constants';
import { type PropertyReview } from '#/state/property/types';

interface RatingReviewTextItemProps {
  item: PropertyReview;
  /**
   * Counted from 0. It must be the position in the list, because it picks the badge colours and
   * tells which row is the first.
   */
  index: number;
  /**
   * True if the review is a row of a list. False if the review is a card with other cards beside
   * it.
   */
  fullWidth?: boolean;
  /**
   * If false, the body is cut after three lines, which keeps the cards in a strip at a similar
   * height.
   */
  showFullReviews?: boolean;
  onItemClicked?: () => void;
}

export function RatingReviewTextItem({
  item,
  index,
  fullWidth = false,
  showFullReviews = false,
  onItemClicked,
}: RatingReviewTextItemProps) {
  const { body, rating, reviewed_on: reviewedOn, userName } = item;
  // The fraction is dropped, not rounded: 4.6 becomes 4 and is shown as "4.0". Anything from 0 up
  // to but not including 1 becomes 0 and is shown as "0".
  const stars = Math.trunc(rating);
  // The colours repeat after five reviews, so index 7 takes the entry with value 2. The cast
  // relies on the enum having exactly the values 0 to 4.
  const [background, letter] = badgeColors[(index % 5) as CharacterStyleEnum];
  // For rows after the first the style is false, which React Native ignores. An empty userName
  // leaves the badge without a letter, since charAt gives an empty string there.
  return (
    <Frame onPress={onItemClicked} style={fullWidth ? index === 0 && styles.firstRow : styles.card}>
      <View style={styles.top}>
        <View style={[styles.badge, { backgroundColor: background }]}>
          <FText weight={700} style={{ color: letter }}>
            {userName.charAt(0).toUpperCase()}
          </FText>
        </View>
        <View style={styles.guest}>
          <FText weight={700} numberOfLines={1}>
            {userName}
          </FText>
          <FText style={styles.date}>{Utils.formatDate(reviewedOn, DateFormat.DD_MMM)}</FText>
        </View>
        <View style={styles.rating}>
          <FText weight={500} style={styles.ratingText}>
            {stars ? `${stars}.0` : '0'}
          </FText>
        </View>
      </View>
      <FText numberOfLines={showFullReviews ? undefined : 3} style={styles.body}>
        {body}
      </FText>
      {fullWidth && <Separator style={styles.line} />}
    </Frame>
  );
}

interface FrameProps extends PropsWithChildren {
  onPress?: () => void;
  style: StyleProp<ViewStyle>;
}

/**
 * The remaining props, children included, go unchanged to whichever element is chosen. Frame is
 * defined outside the component so that its identity stays the same between renders and React
 * doesn't mount the review anew each time.
 */
const Frame = ({ onPress, ...rest }: FrameProps) =>
  onPress ? (
    <FTouchableOpacity accessibilityRole="button" onPress={onPress} {...rest} />
  ) : (
    <View {...rest} />
  );

/** Colours of the background and the letter. */
const badgeColors: Record<CharacterStyleEnum, [string, string]> = {
  [CharacterStyleEnum.GREEN]: [Color.THEME_GREEN_10, Color.THEME_GREEN],
  [CharacterStyleEnum.DARK_BLUE]: [Color.BLUE_SOLITUDE, Color.THEME_BLUE],
  [CharacterStyleEnum.LIGHT_BLUE]: [Color.ALICE_BLUE, Color.LINK],
  [CharacterStyleEnum.RED]: [Color.RED_TUTU, Color.DARK_RED],
  [CharacterStyleEnum.TEAL]: [Color.LAVENDER, Color.BLUE_TURQUOISE],
};

const styles = StyleSheet.create({
  card: {
    ...Utils.shadowObj,
    width: DP.match_width / 1.5,
    padding: DP._16,
    borderRadius: DP._12,
    backgroundColor: Color.WHITE,
  },
  firstRow: { paddingTop: DP._20 },
  top: { flexDirection: 'row', alignItems: 'center', gap: DP._8 },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: DP._32,
    height: DP._32,
    borderRadius: DP._16,
  },
  guest: { flex: 1, gap: DP._2 },
  date: { fontSize: DP._12, color: Color.GREY_7C },
  rating: {
    justifyContent: 'center',
    minHeight: DP._30,
    paddingHorizontal: DP._8,
    borderWidth: 1,
    borderRadius: DP._4,
    borderColor: Color.RUDA_ZADOD_EZAR,
  },
  ratingText: { color: Color.RUDA_ZADOD_EZAR },
  body: { marginTop: DP._12, lineHeight: DP._20, color: Color.GREY_55 },
  line: { marginVertical: DP._24 },
});
