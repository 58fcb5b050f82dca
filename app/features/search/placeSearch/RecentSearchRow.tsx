import { RecentSearchCityClicked } from '#/core/analytics';
import { Strings, Utils } from '#/core/constants';
import { openHotel } from '#/core/navigation';
import { isProperty } from '#/lib/places/suggestions';
import { getSearchedHotel } from '#/state/property/searchedHotel';
import { updateSearchData } from '#/state/search/slice';
import {
  ProductSearchType,
  type SearchCardRecord,
  type SearchUpdatePayload,
} from '#/state/search/types';
import { useAppDispatch, useAppSelector } from '#/state/store/hooks';
import { PlaceBlock } from './PlaceBlock';
import { PlaceRow } from './PlaceRow';

interface RecentSearchRowProps {
  handleClose: () => void;
  /** Closes the overlay that holds the search card. */
  closeAllModal?: () => void;
}

/** The recent searches. Touching one searches it again at once. */
export function RecentSearchRow({ handleClose, closeAllModal }: RecentSearchRowProps) {
  const dispatch = useAppDispatch();
  const searches = useAppSelector(({ searchReducer }) => searchReducer.recentSearches);
  if (searches.length === 0) return null;

  function repeat(search: SearchCardRecord) {
    RecentSearchCityClicked({ label: getLabel(search) });
    const again: SearchUpdatePayload = {
      type: ProductSearchType.SEARCH,
      _city: search,
      recentSearch: true,
      updateRecent: true,
    };
    if (isProperty(search.type)) {
      dispatch(updateSearchData(again));
      closeAllModal?.();
      openHotel(getSearchedHotel(search));
    } else {
      dispatch(updateSearchData({ ...again, navigateToSrp: true }));
    }
    handleClose();
  }

  return (
    <PlaceBlock heading={Strings.CALENDAR.RECENTLY_SEARCHED} name="recentSearch">
      {searches.map((search, index) => (
        <PlaceRow
          key={search.cardSearchTitle}
          icon="history"
          title={search.cardSearchTitle}
          subtitle={describeStay(search)}
          onPress={() => repeat(search)}
          testIDs={{
            row: `button-recentSearch-${index}`,
            icon: 'icon-history',
            title: 'value-recentSearch-title',
            subtitle: 'value-recentSearch-date',
          }}
        />
      ))}
    </PlaceBlock>
  );
}

function describeStay(search: SearchCardRecord) {
  const { checkIn, checkOut, guests, displayCheckIn, displayCheckOut } = search;
  if (!checkIn || !checkOut || !guests) return undefined;
  const party = Utils.getPluralText(guests, 'Guest', false, true);
  return `${displayCheckIn} - ${displayCheckOut}, ${party}`;
}

function getLabel({ cardSearchTitle, checkIn, checkOut, guests }: SearchCardRecord) {
  const party = `${guests ?? ''}${Utils.getPluralText(guests ?? 0, 'guest')}`;
  return [cardSearchTitle, [checkIn, checkOut].join(':'), party].join('|');
}
