import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { shallowEqual } from 'react-redux';
import { selectLastSearchedData } from '#/state/search/selectors';
import { updateLastSearchData } from '#/state/search/slice';
import { canBeBooked, getBookableStay } from '#/state/search/stay';
import { type SearchCardRecord } from '#/state/search/types';
import { useAppSelector, useAppStore } from '#/state/store/hooks';

/**
 * The search whose hotels a page lists. Pages above may change it meanwhile: the list follows when
 * the guest comes back to it, and stays as it is when the search has ended as it was.
 */
export function useShownSearch() {
  const latest = useAppSelector(selectLastSearchedData);
  const isOnShow = useIsFocused();
  const [wasOnShow, setWasOnShow] = useState(isOnShow);
  const [shown, setShown] = useState({ search: latest, latest, isFromHere: false });

  if (isOnShow !== wasOnShow) setWasOnShow(isOnShow);
  if (isOnShow && latest !== shown.latest) {
    const isUnchanged = !wasOnShow && isSameSearch(latest, shown.search);
    // What follows a night that has gone by is no search of the guest's.
    const isFromHere = wasOnShow && canBeBooked(shown.search.checkIn);
    const change = isUnchanged ? shown : { search: latest, isFromHere };
    setShown({ ...change, latest });
  }
  useSearchOfToday(isOnShow);
  return shown;
}

/** Phones keep lists open overnight: whoever comes back sees hotels and prices that can be had. */
function useSearchOfToday(isOnShow: boolean) {
  const { dispatch, getState } = useAppStore();
  useEffect(() => {
    if (!isOnShow) return undefined;
    const moveOn = () => {
      const search = selectLastSearchedData(getState());
      if (canBeBooked(search.checkIn)) return;
      dispatch(updateLastSearchData({ ...search, ...getBookableStay(search) }));
    };
    moveOn();
    const subscription = AppState.addEventListener('change', moveOn);
    return () => subscription.remove();
  }, [dispatch, getState, isOnShow]);
}

function isSameSearch(search: SearchCardRecord, before: SearchCardRecord) {
  const { checkIn, checkOut, guests, data, filterObject } = search;
  return (
    checkIn === before.checkIn &&
    checkOut === before.checkOut &&
    guests === before.guests &&
    shallowEqual(data, before.data) &&
    // Only a link brings filters along.
    (!filterObject || filterObject === before.filterObject)
  );
}
