/*
 * Puts together the filter sheet for flights from stops, price, times, airlines and the policy
 * switch. The sections start from `filterData` and keep the user's changes until the sheet
 * collects them by name. The result is then arranged as a `FlightFilterData` and passed to
 * `onApply`.
 */
import { Strings } from '../../strings/corporate';
import { type FilterOption, type PriceRangeData } from '../types';
import { filledLists } from './filledLists';
import { FilterSheet } from './FilterSheet';
import { OptionSection } from './OptionSection';
import { PriceSection } from './PriceSection';
import { SwitchSection } from './SwitchSection';
import { TimeFilters, type Cities, type TimeSlots } from './TimeFilters';

interface FlightFilterData extends TimeSlots {
  /**
   * Null or undefined hides the section completely, while an empty list still shows its title. The
   * chips share one row that never wraps.
   */
  stop?: FilterOption[] | null;
  priceData: PriceRangeData | null;
  filterAirline?: FilterOption[] | null;
  /**
   * "Clear all" does not change this value. If the user never touches the switch, a null comes
   * back as null.
   */
  showOOP?: boolean | null;
}

interface FlightFilterProps extends Cities {
  filterData: FlightFilterData;
  /**
   * Called with the filter's data, which now contains the user's choice. Lists without options are
   * missing.
   */
  onApply(result: FlightFilterData): void;
  showSingleKnob?: boolean;
}

export function FlightFilter({
  filterData,
  onApply,
  sourceCity,
  destinationCity,
  showSingleKnob,
}: FlightFilterProps) {
  const { stop, priceData, filterAirline } = filterData;
  // Section names double as keys of `chosen`, so renaming a section means changing its key here
  // and in `FlightFilterData` as well. The two `filledLists` calls name different keys, so neither
  // spread replaces a list of the other.
  return (
    <FilterSheet<FlightFilterData>
      onApply={(chosen) =>
        onApply({
          ...filledLists(chosen, 'stop', 'filterAirline'),
          showOOP: chosen.showOOP,
          priceData: chosen.priceData,
          ...filledLists(chosen, 'arrivalTimeSlot', 'departureTimeSlot'),
        })
      }
    >
      <OptionSection
        name="stop"
        look="row"
        title={Strings.stops}
        options={stop}
        showEmpty={Boolean(stop)}
      />
      <PriceSection priceData={priceData} showSingleKnob={showSingleKnob} />
      <TimeFilters
        departureTimeSlot={filterData.departureTimeSlot}
        arrivalTimeSlot={filterData.arrivalTimeSlot}
        sourceCity={sourceCity}
        destinationCity={destinationCity}
      />
      <OptionSection
        name="filterAirline"
        look="airlines"
        title={Strings.airlines}
        options={filterAirline}
      />
      <SwitchSection
        name="showOOP"
        text={Strings.showOOPFlights}
        value={filterData.showOOP}
        staysWhenCleared
      />
    </FilterSheet>
  );
}
