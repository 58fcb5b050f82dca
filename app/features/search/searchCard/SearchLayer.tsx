import { SearchFS } from '#/core/components';
import { selectLastSearchedData } from '#/state/search/selectors';
import { updateSearchCardData } from '#/state/search/slice';
import { getCardStay } from '#/state/search/stay';
import { type SearchCalenderModalType } from '#/state/search/types';
import { useAppStore } from '#/state/store/hooks';
import { SearchCard } from './SearchCard';

interface SearchLayerProps {
  /** The picker that is open from the start. */
  part: SearchCalenderModalType;
  /** Whether the page can be one for another place. */
  showCitySearch?: boolean;
  onClose: () => void;
  /** Called in place of `onClose` once there is another search. */
  onSearch?: () => void;
}

/** Changes the last search over a page. Whoever turns back finds the search card as it was. */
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
