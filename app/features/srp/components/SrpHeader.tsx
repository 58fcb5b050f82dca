/*
 * Draws the top bar of the results page, with the title, a way back and two chips. The chip that
 * edits the place hands its press to the parent, while the other one starts a nearby search by
 * dispatching to the store. The title decides the label of that second chip, and the window
 * decides whether there is room for it.
 */
import { ConsumerComps, FText, FTouchableOpacity, Glyph } from '@tarvilo/ui-kit';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { Color, DP, Strings, Utils } from '#/core/constants';
import { NavigationService } from '#/core/navigation/NavigationService';
import { updateSearchData } from '#/state/search/slice';
import { ProductSearchType } from '#/state/search/types';
import { useAppDispatch } from '#/state/store/hooks';

interface SrpHeaderProps {
  title: string;
  onPressEdit: () => void;
}

const { tID } = Utils;

/** Below this width, which grows with large text, the header leaves out a label. */
const LEAST_WIDTH = 300;

export function SrpHeader({ title, onPressEdit }: SrpHeaderProps) {
  const dispatch = useAppDispatch();
  const { width, fontScale } = useWindowDimensions();
  // Dividing by the guest's text scale measures the window in enlarged text. A width of 360 stays
  // 360 at a scale of 1 and keeps the label, but becomes 240 at 1.5 and loses it.
  const isNarrow = width / fontScale < LEAST_WIDTH;
  // If the title says that this already is a nearby search, a press repeats it, so the chip offers
  // a refresh. The action is the same for both labels.
  const nearYou = title === Strings.NEARBY_TITLE ? Strings.REFRESH : Strings.NEARBY_TITLE;

  const searchNearYou = () =>
    dispatch(updateSearchData({ type: ProductSearchType.NEAR_YOU, updateRecent: true }));

  // Screen readers get the name of the right chip from `accessibilityLabel`, even when a narrow
  // window leaves just the icon.
  return (
    <ConsumerComps.StackHeader
      title={title}
      textStyle={styles.title}
      onBackClick={NavigationService.goBack}
      leftView={
        <FTouchableOpacity
          testID={tID('button-editCity')}
          accessibilityRole="button"
          accessibilityLabel="Edit the place"
          activeOpacity={0.6}
          hitSlop={12}
          onPress={onPressEdit}
          style={styles.chip}
        >
          <FText testID={tID('label-editCity')} style={styles.chipText}>
            {Strings.EDIT}
          </FText>
        </FTouchableOpacity>
      }
      rightView={
        <FTouchableOpacity
          testID={tID('button-nearYou')}
          accessibilityRole="button"
          accessibilityLabel={nearYou}
          activeOpacity={0.6}
          hitSlop={12}
          onPress={searchNearYou}
          style={styles.chip}
        >
          <Glyph name="navigation-variant" size={14} color={Color.WHITE} />
          {!isNarrow && (
            <FText testID={tID('label-nearYou')} style={styles.chipText}>
              {nearYou}
            </FText>
          )}
        </FTouchableOpacity>
      }
    />
  );
}

/**
 * A long title stops at 70 percent of the width of its container, which leaves room for the chips.
 */
const styles = StyleSheet.create({
  title: { maxWidth: '70%' },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DP._4,
    marginLeft: DP._8,
    paddingVertical: DP._4,
    paddingHorizontal: DP._10,
    borderRadius: DP._12,
    backgroundColor: Color.LINK_10,
  },
  chipText: { fontSize: DP._12, color: Color.WHITE },
});
