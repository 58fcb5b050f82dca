import { Strings } from '../../strings/corporate';
import { type FilterOption, type PriceRangeData } from '../types';
import { filledLists } from './filledLists';
import { FilterSheet } from './FilterSheet';
import { OptionSection } from './OptionSection';
import { PriceSection } from './PriceSection';
import { SwitchSection } from './SwitchSection';
import { TimeFilter } from './TimeFilter';

interface FlightFilterData {
  stop?: FilterOption[];
  priceData: PriceRangeData;
  departureTimeSlot?: FilterOption[];
  arrivalTimeSlot?: FilterOption[];
  filterAirline?: FilterOption[];
  showOOP?: boolean;
}

interface FlightFilterProps {
  filterData: FlightFilterData;
  /** Gets the filter's data as chosen, without the lists that were empty. */
  onApply: (result: FlightFilterData) => void;
  sourceCity?: string;
  destinationCity?: string;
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
      <TimeFilter
        name="departureTimeSlot"
        title={Strings.departureFrom}
        city={sourceCity}
        timePartition={filterData.departureTimeSlot}
      />
      <TimeFilter
        name="arrivalTimeSlot"
        title={Strings.arrivalAt}
        city={destinationCity}
        timePartition={filterData.arrivalTimeSlot}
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
