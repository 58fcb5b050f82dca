/*
 * Draws a title, a subtitle and a row of steps that scrolls sideways, and holds a bottom sheet
 * with StepsToFollow. Both lists read the same data, so they show the same steps in the same
 * order. A press does not tell the sheet which step it came from, so the sheet opens alike for all
 * of them.
 */
import { FImage, FText, FTouchableOpacity } from '@tarvilo/ui-kit';
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FBottomSheet, type SheetHandle } from '#/core/components';
import { Color, DP } from '#/core/constants';
import { type StepsData } from '../../types';
import { box } from './boxStyle';
import { StepsToFollow } from './StepsToFollow';

/** The steps in short, for guests who know them. Pressing a step opens the full list. */
export function HowItWorks({ data }: { data?: StepsData }) {
  const sheet = useRef<SheetHandle>(null);
  // Without data the box is still drawn, but with empty texts and no steps.
  return (
    <View style={[box, styles.block]}>
      <FText role="heading" weight={700} style={styles.heading}>
        {data?.title}
      </FText>
      <FText style={styles.small}>{data?.subTitle}</FText>
      <ScrollView
        horizontal
        bounces={false}
        showsHorizontalScrollIndicator={false}
        style={styles.strip}
        contentContainerStyle={styles.chips}
      >
        {data?.details.map(({ title, image }, index) => (
          <FTouchableOpacity
            key={index}
            accessibilityRole="button"
            activeOpacity={0.5}
            onPress={() => sheet.current?.present()}
            style={styles.chip}
          >
            <FImage source={{ uri: image }} width={DP._24} height={DP._24} />
            <FText numberOfLines={2} style={styles.chipText}>
              {title}
            </FText>
          </FTouchableOpacity>
        ))}
      </ScrollView>
      <FBottomSheet ref={sheet}>
        <StepsToFollow data={data} style={styles.full} />
      </FBottomSheet>
    </View>
  );
}

/**
 * The negative margin of `strip` must equal the horizontal padding of the shared box. `full` is
 * applied last in StepsToFollow, so it removes the margin and border of that box inside the sheet.
 */
const styles = StyleSheet.create({
  block: { gap: DP._8 },
  heading: { fontSize: DP._16 },
  small: { fontSize: DP._12, color: Color.GREY_75 },
  /**
   * The list extends to the edges of the box. The padding keeps the first and the last step away
   * from the edges.
   */
  strip: { marginHorizontal: -DP._16 },
  chips: { gap: DP._5, paddingHorizontal: DP._16 },
  chip: {
    width: DP._148,
    minHeight: DP._56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: DP._8,
    paddingHorizontal: DP._10,
    borderWidth: 1,
    borderRadius: DP._4,
    borderColor: Color.YELLOW_5A,
  },
  chipText: { flex: 1, fontSize: DP._12 },
  full: { marginHorizontal: 0, marginBottom: DP._24, borderWidth: 0 },
});
