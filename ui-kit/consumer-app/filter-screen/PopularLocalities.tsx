/*
 * Shows a list of localities that is shortened at first, with a link that opens and closes it.
 * Hidden localities stay in the array but lose their name, because `FilterRows` skips items
 * without a name and reports the others by index. Filtering the array instead would shift the
 * indexes, and the caller would change the wrong locality.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { FTouchableOpacity } from '../../button/FTouchableOpacity';
import { FText } from '../../text/FText';
import { Color } from '../../theme/color';
import { tID } from '../../utils';
import { Glyph } from '../Glyph';
import { type FilterItem } from '../types';
import { FilterRows } from './FilterRows';
import { FILTER_TYPES, type OnItemSelect } from './filterTypes';

interface PopularLocalitiesProps {
  localityFilters: FilterItem[];
  onItemSelect: OnItemSelect;
}

/**
 * The link appears only above this number, so a list of exactly 6 has none.
 */
const shownAtFirst = 6;

export function PopularLocalities({ localityFilters, onItemSelect }: PopularLocalitiesProps) {
  // Closing the list again hides rows but does not change what is selected.
  const [isOpen, setOpen] = useState(false);
  /**
   * A locality that was chosen at the first render stays visible, even if the guest deselects it.
   */
  const [wasChosen] = useState(() => localityFilters.map((item) => !!item?.isSelected));
  // Of 9 localities with number 7 chosen at the start, the closed list shows the indexes 0 to 5
  // and 7. A tap on the last of these rows still reports 7. A locality beyond the first six that
  // the guest chooses later is hidden again when the list closes.
  const isShown = (index: number) => isOpen || index < shownAtFirst || wasChosen[index];
  return (
    <>
      <FilterRows
        items={localityFilters.map((item, index) =>
          isShown(index) ? item : { ...item, name: '' },
        )}
        filterType={FILTER_TYPES.LOCALITIES}
        rightButtonType="Checkbox"
        testID="container-popularLocalities"
        onItemSelect={onItemSelect}
      />
      {localityFilters.length > shownAtFirst ? (
        <FTouchableOpacity
          testID={tID('button-viewMore')}
          accessibilityRole="button"
          aria-expanded={isOpen}
          activeOpacity={0.5}
          hitSlop={12}
          onPress={() => setOpen(!isOpen)}
          style={styles.link}
        >
          <FText testID={tID('label-viewMore')} style={styles.linkText}>
            {isOpen ? 'View fewer localities' : 'View more localities'}
          </FText>
          <Glyph
            name={isOpen ? 'chevron-up' : 'chevron-down'}
            size={16}
            color={Color.LINK}
            testID="icon-chevron"
          />
        </FTouchableOpacity>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', marginTop: 16 },
  linkText: { fontSize: 12, color: Color.LINK },
});
