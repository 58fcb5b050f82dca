import { useEffect, useReducer } from 'react';
import { type HotelSearchResult } from '#/state/search/types';
import { useAppDispatch, useAppSelector } from '#/state/store/hooks';
import { LocalFiltersActionTypes } from '../constants';
import { changeFilters, type FilterChange } from '../filterChanges';
import { updateFilters } from '../slice';
import { type SrpFilters } from '../types';

interface LocalFilterState {
  /** Whether the hotels of the choice are being counted. */
  isLoading: boolean;
  filtersData: SrpFilters;
  /** How many hotels the choice leaves. None while that is not known. */
  totalPropertiesCount: number | null;
  /** The first of them. None before the guest has changed anything. */
  propertiesData: HotelSearchResult[] | null;
}

type Counted = Pick<LocalFilterState, 'totalPropertiesCount' | 'propertiesData'>;

const { SET_LOADING, UPDATE_FILTERS, UPDATE_PROPERTIES } = LocalFiltersActionTypes;

type LocalFilterAction =
  | { type: typeof UPDATE_FILTERS; payload: FilterChange }
  | { type: typeof UPDATE_PROPERTIES; payload: Counted }
  | { type: typeof SET_LOADING; payload: boolean };

function reduce(state: LocalFilterState, action: LocalFilterAction): LocalFilterState {
  switch (action.type) {
    case UPDATE_FILTERS: {
      const filtersData = changeFilters(state.filtersData, action.payload);
      if (filtersData === state.filtersData) return state;
      return { isLoading: true, filtersData, totalPropertiesCount: null, propertiesData: null };
    }
    case UPDATE_PROPERTIES:
      return { ...state, ...action.payload };
    case SET_LOADING:
      return { ...state, isLoading: action.payload };
  }
}

/** The number stays hidden a little longer, so that it does not flicker between two changes. */
const COUNT_DELAY = 400;

/** The choice on the open filter sheet, and what it leaves of the results. The list keeps its own. */
export function useStateHandler(filterData: SrpFilters) {
  const dispatch = useAppDispatch();
  const totalProperties = useAppSelector(({ srpReducer }) => srpReducer.totalProperties);
  const [state, change] = useReducer(reduce, {
    isLoading: false,
    filtersData: filterData,
    totalPropertiesCount: totalProperties,
    propertiesData: null,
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
          if (!isOutdated) stopLoading();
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
    countAgain: () => change({ type: SET_LOADING, payload: true }),
  };
}
