import { Button, FText, FTouchableOpacity, Glyph, TextField } from '@tarvilo/ui-kit';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Color, DP, Strings } from '#/core/constants';
import { useAppDispatch, useAppSelector } from '#/state/store/hooks';
import { selectReviewForm, selectStars } from '../selectors';
import {
  addCategory,
  addReviewText,
  addSubcategory,
  removeCategory,
  removeSubcategory,
  submitReview,
} from '../slice';
import { type Id } from '../types';
import { CategoryPill } from './CategoryPill';

/** What the guest can add to the stars. All of it is optional. */
export function RatingDetailCard({ rating }: { rating: number }) {
  const dispatch = useAppDispatch();
  const star = useAppSelector(selectStars)[rating];
  const { categories: chosen, review } = useAppSelector(selectReviewForm);
  /** The category whose sub-categories are shown. */
  const [currentId, setCurrentId] = useState<Id | undefined>(chosen.at(-1)?.id);
  // Undefined after the guest has chosen another number of stars, which clears the categories.
  const current = chosen.length > 0 && star?.reviewCategories.find(({ id }) => id === currentId);
  const ticked = chosen.find(({ id }) => id === currentId)?.subcategories ?? [];

  return (
    <View style={styles.card}>
      {!!star?.text && (
        <FText type="bold" style={styles.question}>
          {star.text}
        </FText>
      )}
      <View style={styles.pills}>
        {star?.reviewCategories.map((category) => (
          <CategoryPill
            key={category.id}
            name={category.name}
            isChosen={chosen.some(({ id }) => id === category.id)}
            onPress={() => {
              setCurrentId(category.id);
              dispatch(addCategory(category));
            }}
            onRemove={() => {
              setCurrentId(undefined);
              dispatch(removeCategory(category));
            }}
          />
        ))}
      </View>
      {current && (
        <View style={styles.subcategories}>
          <FText style={styles.subHeading}>{current.subHeading}</FText>
          {current.subcategories.map(({ id, name }) => {
            const isTicked = ticked.some((subcategory) => subcategory.id === id);
            const change = isTicked ? removeSubcategory : addSubcategory;
            return (
              <FTouchableOpacity
                key={id}
                accessibilityRole="checkbox"
                aria-checked={isTicked}
                onPress={() => dispatch(change({ categoryId: current.id, itemId: id }))}
                style={styles.row}
              >
                <FText style={styles.name}>{name}</FText>
                <Glyph
                  name={isTicked ? 'checkbox-marked' : 'checkbox-blank-outline'}
                  size={DP._20}
                  color={isTicked ? Color.LINK : Color.PAYNE_GREY}
                />
              </FTouchableOpacity>
            );
          })}
        </View>
      )}
      <TextField
        multiline
        placeholder={Strings.RATING_REVIEW_SCREEN.SHARE_EXPERIENCE}
        value={review}
        onChangeText={(text) => dispatch(addReviewText(text))}
        inputStyle={styles.text}
      />
      <Button textFont="bold" onPress={() => dispatch(submitReview())} style={styles.submit}>
        {Strings.RATING_REVIEW_SCREEN.SUBMIT}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { alignSelf: 'stretch', gap: DP._16, marginTop: DP._24, paddingHorizontal: DP._16 },
  question: { fontSize: DP._16, textAlign: 'center' },
  pills: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: DP._8 },
  subcategories: { gap: DP._12 },
  subHeading: { fontSize: DP._14, textAlign: 'center' },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: DP._16 },
  name: { flexShrink: 1, fontSize: DP._14, color: Color.PAYNE_GREY },
  text: { height: DP._78 },
  submit: { backgroundColor: Color.YELLOW_10 },
});
