import { type Action } from '@reduxjs/toolkit';
import { logError } from '@tarvilo/base';
import { type Task } from 'redux-saga';
import { call, cancel, debounce, delay, fork, put, select, take } from 'typed-redux-saga';
import { SrpPageFetched } from '#/core/analytics/searchEvents';
import { areDatesRefused, toPageError } from '#/core/errors/ApiError';
import { SCREENS } from '#/core/navigation/routes';
import { showFailure } from '#/core/sagas';
import { hasPlace, selectLastSearchedData } from '#/state/search/selectors';
import { type SearchCardRecord } from '#/state/search/types';
import { SrpAPI } from './api';
import { DISTANCE_FILTER } from './constants';
import { reportFilterChange, reportSearch } from './searchEvents';
import { getFilterQueryObject, getNearYouQuery, readSearch } from './searchQuery';
import { selectSrp } from './selectors';
import {
  fetchNearbyPropertiesSuccess,
  fetchSRPData,
  fetchSRPDataFailure,
  fetchSRPDataSuccess,
  resetSRPData,
  setIsLoading,
  setIsLoadingNearbyProperties,
  showFullScreenSrpLoader,
  updateFilters,
  updateSRPDataAfterFiltering,
  updateSRPDataAfterFilteringWithDelay,
  updateSRPFilter,
} from './slice';
import { type FilteredResults, type SrpFetchFlags } from './types';

type Query = Record<string, unknown>;

export function* watchFetchSRPData() {
  yield* fork(followChanges);
  yield* debounce(500, updateFilters, previewFilters);
}

/**
 * A single worker handles everything that changes the list. A new change cancels the previous one,
 * so that a late answer does not overwrite the list.
 */
function* followChanges() {
  let worker: Task | undefined;
  while (true) {
    const action = yield* take([fetchSRPData, updateSRPDataAfterFilteringWithDelay, resetSRPData]);
    const { isLoading } = yield* select(selectSrp);
    // While a new list loads, ignore requests for the next page: they would cancel the new list.
    if (isForNextPage(action) && isLoading) continue;
    if (worker) yield* cancel(worker);
    worker = yield* fork(changeResults, action);
  }
}

function* changeResults(action: Action) {
  try {
    if (fetchSRPData.match(action)) yield* call(fetchResults, action.payload);
    if (updateSRPDataAfterFilteringWithDelay.match(action)) {
      yield* call(applyFilters, action.payload);
    }
  } catch (error) {
    const { properties } = yield* select(selectSrp);
    if (properties.length > 0) {
      // Keep the hotels that are already shown.
      yield* put(fetchSRPDataFailure({ error: '' }));
      yield* showFailure(error, SCREENS.SRP, action, true);
    } else {
      logError('The results could not be loaded', error);
      const reason = toPageError(error);
      const refused = areDatesRefused(reason);
      yield* put(fetchSRPDataFailure({ error: reason.errorMessage, areDatesRefused: refused }));
    }
  }
}

const isForNextPage = (action: Action) =>
  fetchSRPData.match(action) && !!action.payload?.getNextPage;

function* fetchResults(flags: SrpFetchFlags = {}) {
  if (flags.clearFilter) yield* put(updateSRPFilter(null));
  if (flags.showFullScreenLoader) yield* put(showFullScreenSrpLoader());

  const search = yield* select(selectLastSearchedData);
  // Nothing to load yet: the page asks the guest for a place.
  if (!hasPlace(search)) return;
  const filters = yield* call(chooseFilters, search);

  const { totalProperties, properties } = yield* select(selectSrp);
  const isComplete = totalProperties === properties.length;
  const { hasSurroundings } = readSearch(search);
  if (flags.getNextPage && hasSurroundings && (isComplete || flags.searchNearby)) {
    yield* call(fetchNearbyHotels, search, filters);
  } else if (!flags.getNextPage || !isComplete) {
    yield* call(fetchPage, search, filters, flags);
  }
}

/** The filters of the link are used until the server has sent a record of filters. */
function* chooseFilters(search: SearchCardRecord) {
  let { filterData } = yield* select(selectSrp);
  if (!filterData) return { ...search.filterObject };
  if (readSearch(search).isNearYou && !filterData.sortOrder) {
    filterData = { ...filterData, sortOrder: DISTANCE_FILTER.value };
    yield* put(updateSRPFilter(filterData));
  }
  return getFilterQueryObject(filterData);
}

function* fetchPage(search: SearchCardRecord, filters: Query, flags: SrpFetchFlags) {
  const { page: nextPage, properties, size } = yield* select(selectSrp);
  const page = flags.getNextPage ? nextPage : 1;
  // After a failed search there are no hotels, which would make 0 pages.
  const pages = (flags.keepsPlace && Math.ceil(properties.length / size)) || 1;
  const { stay, place, isNearYou } = readSearch(search);

  yield* put(setIsLoading(true));
  const { data } = yield* call(SrpAPI.SrpApi, {
    ...stay,
    page,
    size: size * pages,
    ...filters,
    ...place,
    ...(isNearYou && getNearYouQuery(filters)),
  });
  // The server may send fewer hotels than requested. The next page then brings the missing hotels.
  const sentPages = Math.min(pages, Math.floor(data.properties.length / size)) || 1;
  yield* put(fetchSRPDataSuccess({ srpData: data, page, pages: sentPages }));

  SrpPageFetched(page);
  if (!flags.getNextPage && !flags.refreshData) reportSearch(search, data.properties.length > 0);
}

/** Continues the list with hotels near the place of the search that are not in the list yet. */
function* fetchNearbyHotels(search: SearchCardRecord, filters: Query) {
  const { nearbyPage: page, properties, size } = yield* select(selectSrp);
  const { stay, place } = readSearch(search);
  yield* put(setIsLoadingNearbyProperties(true));
  try {
    const { data } = yield* call(SrpAPI.SrpApi, {
      ...place,
      ...filters,
      ...stay,
      page,
      sort: DISTANCE_FILTER.value,
      nearbySearch: true,
      size,
      excludedProperties: properties.map(({ id }) => String(id)),
    });
    yield* put(fetchNearbyPropertiesSuccess(data));
  } finally {
    // `finally` also resets this flag when a new search cancels the request.
    yield* put(setIsLoadingNearbyProperties(false));
  }
}

/** Shows hotels that are already loaded. Brief placeholders make the guest notice the change. */
function* applyFilters(results: FilteredResults) {
  yield* put(showFullScreenSrpLoader());
  yield* delay(500);
  yield* put(updateSRPDataAfterFiltering(results));
}

/**
 * Counts the hotels for the filters that the guest has chosen. The list does not change, because
 * the guest may not apply these filters.
 */
function* previewFilters({ payload }: ReturnType<typeof updateFilters>) {
  const { updatedFilterData, successCallback, failureCallback } = payload;
  try {
    const search = yield* select(selectLastSearchedData);
    const { size } = yield* select(selectSrp);
    const { stay, place, isNearYou } = readSearch(search);
    const filters = getFilterQueryObject(updatedFilterData);
    reportFilterChange(search, updatedFilterData);
    const { data } = yield* call(SrpAPI.SrpApi, {
      ...stay,
      ...place,
      page: 1,
      size,
      ...filters,
      ...(isNearYou && getNearYouQuery(filters)),
    });
    yield* call(successCallback, data);
  } catch (error) {
    yield* call(failureCallback, error);
  }
}
