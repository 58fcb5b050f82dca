import { SearchFS } from '#/core/components';
import { selectLastSearchedData } from '#/state/search/selectors';
import { updateSearchCardData } from '#/state/search/slice';
import { getCardStay } from '#/state/search/stay';
import { type SearchCalenderModalType } from '#/state/search/types';
import { useAppStore } from '#/state/store/hooks';
import { SearchCard } from './SearchCard';

interface SearchLayerProps {
  /** The picker that is open at first. */
  part: SearchCalenderModalType;
  /** True if the guest may also change the place. */
  showCitySearch?: boolean;
  onClose: () => void;
  /** Called instead of `onClose` after a search. */
  onSearch?: () => void;
}

/**
 * Lets the guest change the last search in a layer over the page. If they close it without
 * searching, the search card is reset.
 */
export function SearchLayer({
  part,
  showCitySearch = false,
  onClose,
  onSearch = onClose,
}: SearchLayerProps) {
  const { dispatch, getState } = useAppStore();

  function dropChanges() {
    const search = selectLastSearchedData(getState());
    const { cardSearchTitle, type, data } = search;
    const place = showCitySearch && { cardSearchTitle, type, data };
    dispatch(updateSearchCardData({ ...getCardStay(search), ...place }));
    onClose();
  }

  return (
    <SearchFS showBottomCross onPressClose={dropChanges}>
      <SearchCard
        selectedModal={part}
        showCitySearch={showCitySearch}
        callBack={onSearch}
        closeAllModal={onClose}
      />
    </SearchFS>
  );
}
