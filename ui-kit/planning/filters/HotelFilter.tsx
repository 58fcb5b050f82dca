/*
 * Puts together the filter sheet for hotels from two switches, the price range and four lists of
 * options. The sections start from `filterData` and keep the user's changes until the sheet
 * collects them by name for `onApply`. A parent can use the ref to jump to the localities or the
 * star ratings, or to flash the scroll indicators.
 */
import { useImperativeHandle, useRef, type Ref } from 'react';
import { Strings } from '../../strings/corporate';
import { type FilterOption, type PriceRangeData } from '../types';
import { FilterSheet, type FilterSheetHandle } from './FilterSheet';
import { OptionSection } from './OptionSection';
import { PriceSection } from './PriceSection';
import { SwitchSection } from './SwitchSection';

interface HotelFilterData {
  /**
   * "Clear all" sets this one to false, even if it was null before, unlike `outOfPolicyHotels`,
   * which stays as it is.
   */
  recommendedOnly?: boolean | null;
  /**
   * With null there is no slider, and null is also what the result contains.
   */
  priceData: PriceRangeData | null;
  localities?: FilterOption[] | null;
  starRatings?: FilterOption[] | null;
  hotelChains?: FilterOption[] | null;
  mealPlans?: FilterOption[] | null;
  outOfPolicyHotels?: boolean | null;
}

interface HotelFilterHandle {
  scrollToLocality: () => void;
  scrollToStarRating: () => void;
  flashScrollIndicators: () => void;
}

interface HotelFilterProps {
  ref?: Ref<HotelFilterHandle>;
  filterData: HotelFilterData;
  /**
   * Called with the filter's data, which now contains the user's choice. Lists without options are
   * null.
   */
  onApply(result: HotelFilterData): void;
}

export function HotelFilter({ ref, filterData, onApply }: HotelFilterProps) {
  const sheet = useRef<FilterSheetHandle>(null);
  // Each method needs a mounted sheet and otherwise does nothing. The section names must match the
  // `name` props below. If a list is empty, its section is not registered, so scrolling to it has
  // no effect.
  useImperativeHandle(ref, () => ({
    scrollToLocality: () => sheet.current?.scrollToSection('localities'),
    scrollToStarRating: () => sheet.current?.scrollToSection('starRatings'),
    flashScrollIndicators: () => sheet.current?.flashScrollIndicators(),
  }));
  // A list without options never mounts its section, so its key is missing from `chosen`, and `??
  // null` turns that gap into null. For example, `mealPlans: []` goes in and `mealPlans: null`
  // comes out. A list that has options comes back whole, with unselected entries included, so the
  // receiver has to look at `selected`.
  return (
    <FilterSheet<HotelFilterData>
      ref={sheet}
      onApply={(chosen) =>
        onApply({
          recommendedOnly: chosen.recommendedOnly,
          starRatings: chosen.starRatings ?? null,
          priceData: chosen.priceData,
          outOfPolicyHotels: chosen.outOfPolicyHotels,
          localities: chosen.localities ?? null,
          hotelChains: chosen.hotelChains ?? null,
          mealPlans: chosen.mealPlans ?? null,
        })
      }
    >
      <SwitchSection
        name="recommendedOnly"
        text={Strings.showRecommendedHotel}
        value={filterData.recommendedOnly}
      />
      <PriceSection priceData={filterData.priceData} />
      <OptionSection
        name="localities"
        look="chips"
        title={Strings.locality}
        options={filterData.localities}
      />
      <OptionSection
        name="starRatings"
        look="stars"
        title={Strings.starRating}
        options={filterData.starRatings}
      />
      <OptionSection
        name="hotelChains"
        look="chips"
        title={Strings.chain}
        options={filterData.hotelChains}
      />
      <OptionSection
        name="mealPlans"
        look="chips"
        title={Strings.meals}
        options={filterData.mealPlans}
      />
      <SwitchSection
        name="outOfPolicyHotels"
        text={Strings.showOOPHotels}
        value={filterData.outOfPolicyHotels}
        staysWhenCleared
      />
    </FilterSheet>
  );
}
