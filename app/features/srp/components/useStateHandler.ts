import { useEffect, useReducer } from 'react';
import { type HotelSearchResult } from '#/state/search/types';
import { useAppDispatch, useAppSelector } from '#/state/store/hooks';
import { LocalFiltersActionTypes } from '../constants';
import { changeFilters, type FilterChange } from '../filterChanges';
import { updateFilters } from '../slice';
import { type SrpFilters } from '../types';

interface LocalFilterState {
  /** True while the server counts the hotels for the chosen filters. */
  isLoading: boolean;
  filtersData: SrpFilters;
  /** Number of hotels for the chosen filters. Null until the server has counted them. */
  totalPropertiesCount: number | null;
  /** The first hotels for the chosen filters. Null until the guest has changed a filter. */
  propertiesData: HotelSearchResult[] | null;
  /** True if the guest has asked for the results. The server may still be counting them. */
  isAwaited: boolean;
}

type Counted = Pick<LocalFilterState, 'totalPropertiesCount' | 'propertiesData'>;

const { SET_LOADING, SHOW_RESULTS, UPDATE_FILTERS, UPDATE_PROPERTIES } = LocalFiltersActionTypes;

type LocalFilterAction =
  | { type: typeof UPDATE_FILTERS; payload: FilterChange }
  | { type: typeof UPDATE_PROPERTIES; payload: Counted }
  | { type: typeof SET_LOADING; payload: boolean }
  | { type: typeof SHOW_RESULTS };

function reduce(state: LocalFilterState, action: LocalFilterAction): LocalFilterState {
  switch (action.type) {
    case UPDATE_FILTERS: {
      const filtersData = changeFilters(state.filtersData, action.payload);
      if (filtersData === state.filtersData) return state;
      return { ...uncounted, filtersData, isLoading: true };
    }
    case UPDATE_PROPERTIES:
      // Filters without any hotels are not applied, and the sheet stays open.
      return {
        ...state,
        ...action.payload,
        isAwaited: state.isAwaited && !!action.payload.totalPropertiesCount,
      };
    case SET_LOADING:
      return { ...state, isLoading: action.payload };
    case SHOW_RESULTS:
      // After a failed count the button says "Try again", so count again.
      return state.isLoading || state.totalPropertiesCount !== null
        ? { ...state, isAwaited: true }
        : { ...state, isLoading: true };
  }
}

const uncounted = { totalPropertiesCount: null, propertiesData: null, isAwaited: false };

/** Hides the number of hotels a little longer, so that it does not flicker between two changes. */
const COUNT_DELAY = 400;

/**
 * The filters that the guest has chosen on the open sheet, and their results. The page below does
 * not change yet.
 */
export function useStateHandler(filterData: SrpFilters) {
  const dispatch = useAppDispatch();
  const totalProperties = useAppSelector(({ srpReducer }) => srpReducer.totalProperties);
  const [state, change] = useReducer(reduce, {
    isLoading: false,
    filtersData: filterData,
    totalPropertiesCount: totalProperties,
    propertiesData: null,
    isAwaited: false,
  });
  const { isLoading, filtersData } = state;

  useEffect(() => {
    if (!isLoading) return;
    let isOutdated = false;
    let end: ReturnType<typeof setTimeout>;
    const stopLoading = () => change({ type: SET_LOADING, payload: false });

    dispatch(
      updateFilters(
        filtersData,
        ({ totalProperties: totalPropertiesCount, properties: propertiesData }) => {
          if (isOutdated) return;
          change({ type: UPDATE_PROPERTIES, payload: { totalPropertiesCount, propertiesData } });
          end = setTimeout(stopLoading, COUNT_DELAY);
        },
        () => {
          if (isOutdated) return;
          change({ type: UPDATE_PROPERTIES, payload: uncounted });
          stopLoading();
        },
      ),
    );
    return () => {
      isOutdated = true;
      clearTimeout(end);
    };
  }, [dispatch, isLoading, filtersData]);

  return {
    state,
    changeFilter: (payload: FilterChange) => change({ type: UPDATE_FILTERS, payload }),
    showResults: () => change({ type: SHOW_RESULTS }),
  };
}
