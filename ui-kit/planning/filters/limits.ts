import { DP } from '../../theme/dp';
import { type FilterOption } from '../types';

interface Limit {
  visibleItemCount: number;
  showViewMoreButton: boolean;
}

/** Width of a row of chips in a sheet. */
const ROW_WIDTH = DP.match_width - 48;

/** Estimates how many chips fit into two rows, from the length of their names. */
export function shouldShowViewMoreButton(options: FilterOption[], allVisible: boolean): Limit {
  let width = 0;
  let count = 0;
  for (const { name } of options) {
    const chipWidth = (name ?? '').length * 7 + 25;
    if (width + chipWidth > 2 * ROW_WIDTH) continue;
    width += chipWidth;
    count += 1;
  }
  return {
    visibleItemCount: allVisible ? options.length : count,
    showViewMoreButton: count < options.length,
  };
}

const SHORT_LIST = 4;

export const firstRows = ({ length }: FilterOption[], allVisible: boolean): Limit => ({
  visibleItemCount: allVisible ? length : SHORT_LIST,
  showViewMoreButton: length > SHORT_LIST,
});

export const noLimit = ({ length }: FilterOption[]): Limit => ({
  visibleItemCount: length,
  showViewMoreButton: false,
});
