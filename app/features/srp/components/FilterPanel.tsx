/*
 * Connects the filter screen to the state that `useStateHandler` keeps for the open sheet. A
 * changed filter goes to that hook, which has the hotels counted again, and the button tells it
 * that the guest wants the results. Once that wish and a count above 0 are both there, an effect
 * closes the sheet and passes the filters, the count and the hotels to the store.
 */
import { ConsumerComps } from '@tarvilo/ui-kit';
import { type Ref, useEffect, useEffectEvent, useRef } from 'react';
import { type SheetHandle } from '#/core/components';
import { selectLastSearchedData } from '#/state/search/selectors';
import { ProductSearchType } from '#/state/search/types';
import { useAppDispatch, useAppSelector } from '#/state/store/hooks';
import { DEFAULT_SORT_DATA, DISTANCE_FILTER } from '../constants';
import { updateSRPDataAfterFilteringWithDelay } from '../slice';
import { type SrpFilters } from '../types';
import { BrandsSheet } from './BrandsSheet';
import { useStateHandler } from './useStateHandler';

interface FilterPanelProps {
  ref: Ref<ConsumerComps.FilterScreenHandle>;
  filterData: SrpFilters;
  onClose: () => void;
}

/**
 * The content of the filter sheet. It changes a copy of the filters, which is applied when the
 * guest asks for the results.
 */
export function FilterPanel({ ref, filterData, onClose }: FilterPanelProps) {
  const dispatch = useAppDispatch();
  const { type } = useAppSelector(selectLastSearchedData);
  const brands = useRef<SheetHandle>(null);
  const { state, changeFilter, showResults } = useStateHandler(filterData);
  const { isLoading, filtersData, totalPropertiesCount, propertiesData } = state;
  const isReady = state.isAwaited && !!totalPropertiesCount;

  // `useEffectEvent` reads the latest props and state without making them dependencies, so a new
  // `onClose` does not run the effect again.
  const finish = useEffectEvent(() => {
    onClose();
    // If the guest has changed nothing, `propertiesData` is still null. The sheet then just
    // closes, and the results in the store stay as they are.
    if (!totalPropertiesCount || !propertiesData?.length) return;
    dispatch(
      updateSRPDataAfterFilteringWithDelay({
        filterData: filtersData,
        totalProperties: totalPropertiesCount,
        properties: propertiesData,
      }),
    );
  });
  useEffect(() => {
    if (isReady) finish();
  }, [isReady]);

  return (
    <>
      <ConsumerComps.FilterScreen
        ref={ref}
        filters={filtersData}
        sortData={type === ProductSearchType.NEAR_YOU ? nearYouOrders : DEFAULT_SORT_DATA}
        propertyCount={totalPropertiesCount}
        isLoading={isLoading}
        onItemSelect={(filterType, value) => changeFilter({ filterType, value })}
        knowMoreBrands={() => brands.current?.present()}
        onPressDone={showResults}
      />
      <BrandsSheet ref={brands} />
    </>
  );
}

const nearYouOrders = [...DEFAULT_SORT_DATA, DISTANCE_FILTER];
