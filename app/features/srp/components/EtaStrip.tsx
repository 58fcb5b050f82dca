/*
 * Turns the chosen filters into chips and connects them to the page and the store. Presses on a
 * chip or on the filter icon go to the parent through callbacks, whereas clearing a chip is
 * handled here with two actions.
 */
import { ConsumerComps } from '@tarvilo/ui-kit';
import { useAppDispatch } from '#/state/store/hooks';
import { type ETAFilterKey } from '../constants';
import { describeFilters, hasFilters } from '../filterTexts';
import { clearFilter, fetchSRPData } from '../slice';
import { type SrpFilters } from '../types';

interface EtaStripProps {
  filterData: SrpFilters;
  onFilterTagPress: (key: ETAFilterKey) => void;
  onPressFilterIcon: () => void;
}

/** Chips for the most used filters, each with the guest's choice. */
export function EtaStrip({ filterData, onFilterTagPress, onPressFilterIcon }: EtaStripProps) {
  const dispatch = useAppDispatch();

  function clearTagFilter(key: ETAFilterKey) {
    // The order matters: the request must start from a state in which this filter is already
    // cleared.
    dispatch(clearFilter(key));
    dispatch(fetchSRPData({ showFullScreenLoader: true }));
  }

  return (
    <ConsumerComps.ETAFilterStrip
      quickLinks={describeFilters(filterData)}
      isFilterApplied={hasFilters(filterData)}
      onFilterTagPress={(key) => onFilterTagPress(key as ETAFilterKey)}
      clearTagFilter={(key) => clearTagFilter(key as ETAFilterKey)}
      onPressFilterIcon={onPressFilterIcon}
    />
  );
}
