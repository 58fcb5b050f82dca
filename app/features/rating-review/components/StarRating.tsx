import { FText, FTouchableOpacity, Glyph } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { getArrowKeys, getTabStop } from '#/core/components/choiceKeys';
import { Color, DP, Strings } from '#/core/constants';

interface StarRatingProps {
  /** Number of stars. Null until the guest has chosen. */
  rating: number | null;
  names: string[];
  onRate: (rating: number) => void;
}

const arrowKeys = getArrowKeys({ ArrowLeft: -1, ArrowRight: 1 });

export function StarRating({ rating, names, onRate }: StarRatingProps) {
  return (
    <>
      {rating && (
        <FText role="heading" style={styles.heading}>
          {Strings.RATING_REVIEW_SCREEN.MY_STAY}
          <FText type="bold" style={styles.heading}>
            {names[rating - 1]}
          </FText>
        </FText>
      )}
      <View
        role="radiogroup"
        aria-label={Strings.RATING_REVIEW_SCREEN.RATE_STAY}
        style={styles.row}
        {...arrowKeys}
      >
        {names.map((name, index) => {
          const star = index + 1;
          const isGiven = !!rating && star <= rating;
          return (
            <FTouchableOpacity
              key={star}
              accessibilityRole="radio"
              aria-checked={star === rating}
              hitSlop={DP._8}
              onPress={() => onRate(star)}
              style={styles.star}
              {...getTabStop(star === (rating ?? 1))}
            >
              <Glyph
                name={isGiven ? 'star' : 'star-outline'}
                size={DP._24}
                color={isGiven ? Color.YELLOW_10 : Color.GREY_7C}
              />
              <FText style={styles.label}>{name}</FText>
            </FTouchableOpacity>
          );
        })}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  heading: { marginBottom: DP._16, fontSize: DP._16, textAlign: 'center' },
  row: { alignSelf: 'stretch', flexDirection: 'row', paddingHorizontal: DP._8 },
  star: { flex: 1, alignItems: 'center', gap: DP._4 },
  label: { fontSize: DP._11, textAlign: 'center', color: Color.GREY_7C },
});
