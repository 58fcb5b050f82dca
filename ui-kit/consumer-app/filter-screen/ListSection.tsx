import { type ComponentProps } from 'react';
import { entriesOf } from '../../utils';
import { type FilterItem } from '../types';
import { DividedSection } from './DividedSection';
import { FilterRows, type FilterRowsProps } from './FilterRows';

interface ListSectionProps
  extends ComponentProps<typeof DividedSection>, Omit<FilterRowsProps, 'items'> {
  items?: FilterItem[];
}

/** A list of options under its title. Renders nothing if the search offers no options. */
export function ListSection({
  items,
  filterType,
  rightButtonType,
  testID,
  onItemSelect,
  ...section
}: ListSectionProps) {
  if (!items || entriesOf(items).length === 0) return null;
  return (
    <DividedSection {...section}>
      <FilterRows {...{ items, filterType, rightButtonType, testID, onItemSelect }} />
    </DividedSection>
  );
}
