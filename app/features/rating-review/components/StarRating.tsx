import { FText, FTouchableOpacity, Glyph } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { Color, DP, Strings } from '#/core/constants';

interface StarRatingProps {
  /** The chosen star, counted from 0, or -1. */
  chosen: number;
  names: string[];
  onPress: (index: number) => void;
  hasHeading: boolean;
}

export function StarRating({ chosen, names, onPress, hasHeading }: StarRatingProps) {
  return (
    <>
      {hasHeading && (
        <FText role="heading" style={styles.heading}>
          {Strings.RATING_REVIEW_SCREEN.MY_STAY}
          <FText type="bold" style={styles.heading}>
            {names[chosen]}
          </FText>
        </FText>
      )}
      <View
        role="radiogroup"
        aria-label={Strings.RATING_REVIEW_SCREEN.RATE_STAY}
        style={styles.row}
      >
        {names.map((name, index) => (
          <FTouchableOpacity
            key={index}
            accessibilityRole="radio"
            aria-checked={index === chosen}
            hitSlop={DP._8}
            onPress={() => onPress(index)}
            style={styles.star}
          >
            <Glyph
              name={index <= chosen ? 'star' : 'star-outline'}
              size={DP._24}
              color={index <= chosen ? Color.YELLOW_10 : Color.GREY_7C}
            />
            <FText style={styles.label}>{name}</FText>
          </FTouchableOpacity>
        ))}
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
