import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { shallowEqual } from 'react-redux';
import { selectLastSearchedData } from '#/state/search/selectors';
import { isSameStay } from '#/state/search/stay';
import { type SearchCardRecord } from '#/state/search/types';
import { useAppSelector } from '#/state/store/hooks';

/**
 * The search whose hotels this page lists. While the page is focused, it follows the last search.
 * When the guest returns to the page and the last search is still the same, the list is not loaded
 * again. Lists that do not depend on the place pass an `isSame` that ignores the place.
 */
export function useShownSearch(isSame = isSameSearch) {
  const latest = useAppSelector(selectLastSearchedData);
  const isOnShow = useIsFocused();
  const [wasOnShow, setWasOnShow] = useState(isOnShow);
  const [shown, setShown] = useState({ search: latest, latest, isPlacePicked: false });

  if (isOnShow !== wasOnShow) setWasOnShow(isOnShow);
  if (isOnShow && latest !== shown.latest) {
    const isUnchanged = !wasOnShow && isSame(latest, shown.search);
    // If only the dates or guests change, `data` is still the same object. So a new object means
    // that the guest has picked a place.
    const isPlacePicked = wasOnShow && latest.data !== shown.latest.data;
    const change = isUnchanged ? shown : { search: latest, isPlacePicked };
    setShown({ ...change, latest });
  }
  return shown;
}

function isSameSearch(search: SearchCardRecord, before: SearchCardRecord) {
  const { data, filterObject } = search;
  return (
    isSameStay(search, before) &&
    shallowEqual(data, before.data) &&
    // Only links set filters. So a search without filters counts as unchanged.
    (!filterObject || filterObject === before.filterObject)
  );
}
