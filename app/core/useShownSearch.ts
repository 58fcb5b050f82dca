import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { shallowEqual } from 'react-redux';
import { selectLastSearchedData } from '#/state/search/selectors';
import { isSameStay } from '#/state/search/stay';
import { type SearchCardRecord } from '#/state/search/types';
import { useAppSelector } from '#/state/store/hooks';

/**
 * The search whose hotels this page lists. It follows the last search only while the page is
 * focused. If that search is unchanged when the guest returns, the list stays. Lists that do not
 * depend on the place pass an `isSame` that ignores it.
 */
export function useShownSearch(isSame = isSameSearch) {
  const latest = useAppSelector(selectLastSearchedData);
  const isOnShow = useIsFocused();
  const [wasOnShow, setWasOnShow] = useState(isOnShow);
  const [shown, setShown] = useState({ search: latest, latest, isPlacePicked: false });

  if (isOnShow !== wasOnShow) setWasOnShow(isOnShow);
  if (isOnShow && latest !== shown.latest) {
    const isUnchanged = !wasOnShow && isSame(latest, shown.search);
    // A change of dates or guests keeps the same `data` object.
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
    // Only links set filters, so a search without them counts as the same.
    (!filterObject || filterObject === before.filterObject)
  );
}
