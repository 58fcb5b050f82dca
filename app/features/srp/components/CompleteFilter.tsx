/*
 * Connects the strip of filter chips with the filter sheet. A pressed chip is remembered while the
 * sheet opens, and once the sheet is present the panel scrolls to the matching section.
 */
import { type ConsumerComps } from '@tarvilo/ui-kit';
import { memo, useRef } from 'react';
import { SrpFilterPressed } from '#/core/analytics/searchEvents';
import { FBottomSheet, type SheetHandle } from '#/core/components';
import { useAppSelector } from '#/state/store/hooks';
import { type ETAFilterKey } from '../constants';
import { EtaStrip } from './EtaStrip';
import { FilterPanel } from './FilterPanel';

/** For each chip, the method that scrolls the filter sheet to its section. */
const scrollTo = {
  policies: 'scrollToPolicies',
  locality: 'scrollToLocality',
  sortBy: 'scrollToSortOrder',
} as const;

/** The strip of filters below the results, and the filter sheet that it opens. */
export const CompleteFilter = memo(function CompleteFilter() {
  const filterData = useAppSelector(({ srpReducer }) => srpReducer.filterData);
  const sheet = useRef<SheetHandle>(null);
  const panel = useRef<ConsumerComps.FilterScreenHandle>(null);
  // A ref is enough, because the value is read in `onPresent` and never drawn.
  const pressedChip = useRef<ETAFilterKey>(undefined);
  // This return has to stay below the hooks, which must run in the same order on every render.
  if (!filterData) return null;

  function open(chip?: ETAFilterKey) {
    SrpFilterPressed({ category: 'Listing Page', action: 'Filters Opened' });
    // The filter icon passes no chip, which clears the previous one. Otherwise the sheet would
    // scroll to an old section.
    pressedChip.current = chip;
    sheet.current?.present();
  }

  return (
    <>
      <EtaStrip filterData={filterData} onFilterTagPress={open} onPressFilterIcon={() => open()} />
      <FBottomSheet
        ref={sheet}
        onPresent={() => {
          // For example, the chip `sortBy` calls `scrollToSortOrder` on the panel.
          if (pressedChip.current) panel.current?.[scrollTo[pressedChip.current]]();
        }}
      >
        <FilterPanel ref={panel} filterData={filterData} onClose={() => sheet.current?.dismiss()} />
      </FBottomSheet>
    </>
  );
});
