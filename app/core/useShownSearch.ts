import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { shallowEqual } from 'react-redux';
import { selectLastSearchedData } from '#/state/search/selectors';
import { isSameStay } from '#/state/search/stay';
import { type SearchCardRecord } from '#/state/search/types';
import { useAppSelector } from '#/state/store/hooks';

/**
 * The search whose hotels a page lists. Pages above may change it meanwhile: the list follows when
 * the guest comes back to it, and stays as it is when the search has ended as it was. A list that is
 * not of the place that was searched names what counts for it instead.
 */
export function useShownSearch(isSame = isSameSearch) {
  const latest = useAppSelector(selectLastSearchedData);
  const isOnShow = useIsFocused();
  const [wasOnShow, setWasOnShow] = useState(isOnShow);
  const [shown, setShown] = useState({ search: latest, latest, isPlacePicked: false });

  if (isOnShow !== wasOnShow) setWasOnShow(isOnShow);
  if (isOnShow && latest !== shown.latest) {
    const isUnchanged = !wasOnShow && isSame(latest, shown.search);
    // Other days or guests leave the record of the place as it is.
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
    // Only a link brings filters along.
    (!filterObject || filterObject === before.filterObject)
  );
}
