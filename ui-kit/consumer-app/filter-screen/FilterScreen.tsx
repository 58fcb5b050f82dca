/*
 * Lays out the filter sections in one scrolling list, with the results button lying over its end.
 * Choices go up through `onItemSelect`, and most sections show them once the caller passes new
 * `filters`; the sort order and the price also keep a local state. Some sections report their
 * position when they are laid out, and the handle in `ref` uses these positions to scroll to them.
 * A press on the results button settles the price before it tells the caller.
 */
import { useImperativeHandle, useRef, type Ref } from 'react';
import {
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
  type LayoutChangeEvent,
  type ViewStyle,
} from 'react-native';
import { type PressHandler } from '../../button/types';
import { RadioGroup } from '../../choices/RadioGroup';
import { FText } from '../../text/FText';
import { Color } from '../../theme/color';
import { entriesOf, tID } from '../../utils';
import { type FilterRecord, type SortOption } from '../types';
import { DividedSection } from './DividedSection';
import { SectionInfoButtonInHeader } from './FilterSection';
import { FILTER_TYPES, type FilterType, type OnItemSelect } from './filterTypes';
import { ListSection } from './ListSection';
import { PopularLocalities } from './PopularLocalities';
import { PriceSlider, type PriceSliderHandle } from './PriceSlider';
import { ResultsButton } from './ResultsButton';

/**
 * Lets the caller bring a section into view. If that section has not been laid out, the list
 * scrolls to its start.
 */
export interface FilterScreenHandle {
  scrollToSortOrder: () => void;
  scrollToPolicies: () => void;
  scrollToLocality: () => void;
}

interface FilterScreenProps {
  ref?: Ref<FilterScreenHandle>;
  filters: FilterRecord;
  /**
   * Without this the section for the sort order is left out.
   */
  sortData?: SortOption[];
  /**
   * The second argument depends on the filter type. Lists of options pass the index of the item,
   * the sort order passes the value of the option, and the price passes the upper amount.
   */
  onItemSelect: OnItemSelect;
  knowMoreBrands?: PressHandler;
  /**
   * Called after the price slider has reported an amount that was still waiting.
   */
  onPressDone?: () => void;
  /** Number of hotels that match the current choice. Null if they could not be counted. */
  propertyCount: number | null;
  /**
   * Affects only the results button. The filters can still be changed while the hotels are
   * counted.
   */
  isLoading?: boolean;
}

/**
 * Space at the end of the list that the results button may cover. The button is at least 48 high
 * and stands 20 above the bottom, which makes 68, so the last row can scroll clear of it.
 */
const footerHeight = 80;

/**
 * Shows the filters of a search. The caller stores the guest's choices. `onItemSelect` reports each
 * change.
 */
export function FilterScreen({
  ref,
  filters,
  sortData,
  onItemSelect,
  knowMoreBrands,
  onPressDone,
  propertyCount,
  isLoading,
}: FilterScreenProps) {
  // A missing sort order becomes null, so the radio group marks no option unless one has the value
  // null.
  const { policies, localities, sortOrder = null, brands, amenities, occupancies, price } = filters;
  const { height } = useWindowDimensions();
  const list = useRef<ScrollView>(null);
  // Null while the price section is not shown, so calls through it need `?.`.
  const priceSlider = useRef<PriceSliderHandle>(null);
  // Top of each section that has been laid out, by filter type. A ref suffices because nothing on
  // the screen shows these numbers, and storing them causes no further render.
  const tops = useRef<Partial<Record<FilterType, number>>>({});

  // `y` is relative to the parent view. The sections are direct children of the scroll content, so
  // `y` can serve as a scroll offset as it is. A wrapper view around a section would break this.
  const keepTop = (section: FilterType, event: LayoutChangeEvent) => {
    tops.current[section] = event.nativeEvent.layout.y;
  };

  // There is no dependency list, so React renews the handle after each render. That does no harm,
  // because the functions read only refs.
  useImperativeHandle(ref, () => {
    // Returns a function, so the position is looked up when the caller scrolls and not when the
    // handle is made. If the localities start at 640, `scrollToLocality` scrolls to 640 even if
    // they were laid out after the handle was created.
    const scrollTo = (section: FilterType) => () =>
      list.current?.scrollTo({ y: tops.current[section] ?? 0, animated: true });
    return {
      scrollToSortOrder: scrollTo(FILTER_TYPES.SORT),
      scrollToPolicies: scrollTo(FILTER_TYPES.POLICIES),
      scrollToLocality: scrollTo(FILTER_TYPES.LOCALITIES),
    };
  });

  // The order matters. The slider waits 300 ms before it reports, and a guest can press the button
  // sooner. If the price goes from 5000 to 3000 and the press follows at once, `settle` cancels
  // the timer and reports 3000, and only then does `onPressDone` run. In the reverse order the
  // caller would finish with the old price.
  function finish() {
    priceSlider.current?.settle();
    onPressDone?.();
  }

  // The screen takes 70% of the window, for example 560 of 800, and follows a rotation. The price
  // section needs a minimum below the maximum, so 2000 and 2000 show no slider. Its limits come
  // from the initial prices if they are given: with an initial maximum of 5000 and a current one
  // of 3000, the slider gets 5000 as its limit and 3000 as its value.
  return (
    <View testID={tID('container-filterScreen')} style={[styles.screen, { height: height * 0.7 }]}>
      <ScrollView ref={list} style={styles.view} contentContainerStyle={styles.list}>
        <FText type="bold" role="heading" testID={tID('label-FilterBy')} style={styles.heading}>
          Filter By
        </FText>
        <ListSection
          title="Hotel Policies"
          items={policies}
          filterType={FILTER_TYPES.POLICIES}
          rightButtonType="Switch"
          testID="container-policyFilter"
          dividerTestID="horizontalBar-policy"
          onItemSelect={onItemSelect}
          onLayout={(event) => keepTop(FILTER_TYPES.POLICIES, event)}
        />
        {localities && entriesOf(localities).length > 0 ? (
          <DividedSection
            title="Popular Localities"
            onLayout={(event) => keepTop(FILTER_TYPES.LOCALITIES, event)}
          >
            <PopularLocalities localityFilters={localities} onItemSelect={onItemSelect} />
          </DividedSection>
        ) : null}
        {sortData ? (
          <DividedSection title="Sort By" onLayout={(event) => keepTop(FILTER_TYPES.SORT, event)}>
            <RadioGroup
              data={entriesOf(sortData)}
              selectedVal={sortOrder}
              onItemSelect={(value) => onItemSelect(FILTER_TYPES.SORT, value)}
              containerStyle={styles.sortOrders}
              textStyle={styles.sortOrder}
            />
          </DividedSection>
        ) : null}
        <ListSection
          title="Our brands"
          titleLeftComponent={
            <SectionInfoButtonInHeader title="Know more" onPress={knowMoreBrands} />
          }
          items={brands}
          filterType={FILTER_TYPES.BRAND}
          rightButtonType="Checkbox"
          testID="container-brandFilters"
          onItemSelect={onItemSelect}
        />
        <ListSection
          title="Amenities"
          items={amenities}
          filterType={FILTER_TYPES.AMINITIES}
          rightButtonType="Checkbox"
          testID="container-aminityFilters"
          onItemSelect={onItemSelect}
        />
        <ListSection
          title="Occupancy"
          note="All our rooms are suited for two adults at once"
          items={occupancies}
          filterType={FILTER_TYPES.OCCUPANCY}
          rightButtonType="Switch"
          testID="container-occupencyFilters"
          onItemSelect={onItemSelect}
        />
        {price?.minPrice && price.maxPrice && price.minPrice < price.maxPrice ? (
          <DividedSection
            title="Price Per Night"
            note="All Tarvilo are best value for money. Always"
          >
            <PriceSlider
              ref={priceSlider}
              minLimit={price.initialMinPrice ?? price.minPrice}
              maxLimit={price.initialMaxPrice ?? price.maxPrice}
              minValue={price.minPrice}
              maxValue={price.maxPrice}
              onItemSelect={onItemSelect}
            />
          </DividedSection>
        ) : null}
      </ScrollView>
      <ResultsButton propertyCount={propertyCount} isLoading={isLoading} onPress={finish} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: Color.WHITE },
  // In browsers the Tab key scrolls to the next control. This padding keeps that control above the
  // results button.
  view: { scrollPaddingBottom: footerHeight } as ViewStyle,
  list: { paddingTop: 10, paddingHorizontal: 24, paddingBottom: footerHeight },
  heading: { marginBottom: 20, fontSize: 16, lineHeight: 18, color: Color.BLACK },
  sortOrders: { gap: 16 },
  sortOrder: { fontSize: 14, lineHeight: 16 },
});
