import { type FilterOption } from '../types';
import { OptionSection } from './OptionSection';

interface TimeFilterProps {
  name: string;
  title: string;
  /** Follows the title. */
  city?: string;
  timePartition?: FilterOption[] | null;
}

/** The parts of the day in which a journey may start or end. */
export const TimeFilter = ({ name, title, city = '', timePartition }: TimeFilterProps) => (
  <OptionSection
    name={name}
    look="times"
    title={`${title} ${city}`}
    options={timePartition}
    showEmpty
  />
);
