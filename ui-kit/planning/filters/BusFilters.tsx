/*
 * Puts together the filter sheet for buses from price, option, time and switch sections.
 * `filterData` supplies the initial values, and the sections then hold the user's changes
 * themselves. When the user applies the filter, `FilterSheet` collects the data by section name,
 * and this component arranges it as a `BusFilterData` for `onApply`. Through its ref, a parent can
 * flash the scroll indicators or jump to the time slots.
 */
import { useImperativeHandle, useRef, type Ref } from 'react';
import { Strings } from '../../strings/corporate';
import { type FilterOption, type PriceRangeData } from '../types';
import { filledLists } from './filledLists';
import { FilterSheet, type FilterSheetHandle } from './FilterSheet';
import { OptionSection } from './OptionSection';
import { PriceSection } from './PriceSection';
import { SwitchSection } from './SwitchSection';
import { TimeFilters, type Cities, type TimeSlots } from './TimeFilters';

interface BusFilterData extends TimeSlots {
  /**
   * If the limits are closer together than one step, no slider appears and these values come back
   * unchanged. Limits of 500 and 540 with a step of 50 are such a case, because 40 is less than
   * 50.
   */
  priceData: PriceRangeData | null;
  busType?: FilterOption[] | null;
  busOperators?: FilterOption[] | null;
  /**
   * Both lists of points are matched by name. If two points with different ids share a name, a
   * press on one flips the selection of both.
   */
  pickupPoints?: FilterOption[] | null;
  dropoffPoints?: FilterOption[] | null;
  /**
   * Null or undefined is shown as off and is returned as it is until the user moves the switch.
   * "Clear all" leaves this value alone.
   */
  showOOP?: boolean | null;
}

interface BusFiltersHandle {
  flashScrollIndicators: () => void;
  scrollToTimeSlots: () => void;
}

interface BusFiltersProps extends Cities {
  ref?: Ref<BusFiltersHandle>;
  filterData: BusFilterData;
  /**
   * Called with the filter's data, which now contains the user's choice. Lists without options are
   * missing.
   */
  onApply(result: BusFilterData): void;
  showSingleKnob?: boolean;
}

export function BusFilters({
  ref,
  filterData,
  onApply,
  sourceCity,
  destinationCity,
  showSingleKnob,
}: BusFiltersProps) {
  const sheet = useRef<FilterSheetHandle>(null);
  // The handle only forwards to the sheet's own handle, and its calls do nothing while the sheet
  // is not mounted.
  useImperativeHandle(ref, () => ({
    flashScrollIndicators: () => sheet.current?.flashScrollIndicators(),
    // The string must equal the section name that `TimeFilters` uses, because the sheet looks
    // sections up by name. An unknown name scrolls nowhere and raises no error.
    scrollToTimeSlots: () => sheet.current?.scrollToSection('departureTimeSlot'),
  }));
  return (
    <FilterSheet<BusFilterData>
      ref={sheet}
      onApply={(chosen) =>
        onApply({
          showOOP: chosen.showOOP,
          ...filledLists(
            chosen,
            'pickupPoints',
            'dropoffPoints',
            'busOperators',
            'departureTimeSlot',
            'arrivalTimeSlot',
            'busType',
          ),
          priceData: chosen.priceData,
        })
      }
    >
      <PriceSection priceData={filterData.priceData} showSingleKnob={showSingleKnob} />
      <OptionSection
        name="busType"
        look="halves"
        title={Strings.busType}
        options={filterData.busType}
      />
      <TimeFilters
        departureTimeSlot={filterData.departureTimeSlot}
        arrivalTimeSlot={filterData.arrivalTimeSlot}
        sourceCity={sourceCity}
        destinationCity={destinationCity}
      />
      <OptionSection
        name="busOperators"
        look="checks"
        title={Strings.busOperators}
        options={filterData.busOperators}
      />
      <OptionSection
        name="pickupPoints"
        look="chips"
        match="name"
        title={Strings.boardingPoints}
        options={filterData.pickupPoints}
      />
      <OptionSection
        name="dropoffPoints"
        look="chips"
        match="name"
        title={Strings.droppingPoints}
        options={filterData.dropoffPoints}
      />
      <SwitchSection
        name="showOOP"
        text={Strings.showOopBuses}
        value={filterData.showOOP}
        staysWhenCleared
      />
    </FilterSheet>
  );
}
