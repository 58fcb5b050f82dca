/*
 * Renders the two time sections that the bus and flight filters share, with the city added to each
 * title.
 */
import { Strings } from '../../strings/corporate';
import { type FilterOption } from '../types';
import { OptionSection } from './OptionSection';

/**
 * The keys are also the section names, under which the sheet returns the lists. Without options a
 * section still shows its title.
 */
export interface TimeSlots {
  departureTimeSlot?: FilterOption[] | null;
  arrivalTimeSlot?: FilterOption[] | null;
}

/**
 * A missing city leaves only the fixed words of the title.
 */
export interface Cities {
  sourceCity?: string | null;
  destinationCity?: string | null;
}

/** Filters for the time of day of the departure and of the arrival. */
export const TimeFilters = ({
  departureTimeSlot,
  arrivalTimeSlot,
  sourceCity,
  destinationCity,
}: TimeSlots & Cities) => (
  <>
    <OptionSection
      name="departureTimeSlot"
      look="times"
      title={`${Strings.departureFrom} ${sourceCity ?? ''}`}
      options={departureTimeSlot}
      showEmpty
    />
    <OptionSection
      name="arrivalTimeSlot"
      look="times"
      title={`${Strings.arrivalAt} ${destinationCity ?? ''}`}
      options={arrivalTimeSlot}
      showEmpty
    />
  </>
);
