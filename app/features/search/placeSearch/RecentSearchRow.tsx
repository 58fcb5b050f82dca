/*
 * Lists the recent searches from the store, each with its title and a summary of city, dates and
 * guests. Pressing one tracks it, hands it to repeatSearch and closes the page. Without any
 * searches, the heading is not shown either.
 */
import { RecentSearchCityClicked } from '#/core/analytics';
import { Strings, Utils } from '#/core/constants';
import { describeSearch, getSearchLabel, repeatSearch } from '#/core/recentSearches';
import { isProperty } from '#/lib/places/suggestions';
import { type SearchCardRecord } from '#/state/search/types';
import { useAppDispatch, useAppSelector } from '#/state/store/hooks';
import { PlaceBlock } from './PlaceBlock';
import { PlaceRow } from './PlaceRow';

interface RecentSearchRowProps {
  handleClose: () => void;
  /** Closes the layer that contains the search card. */
  closeAllModal?: () => void;
}

/** The recent searches. Pressing a search repeats it at once. */
export function RecentSearchRow({ handleClose, closeAllModal }: RecentSearchRowProps) {
  const dispatch = useAppDispatch();
  const searches = useAppSelector(({ searchReducer }) => searchReducer.recentSearches);
  if (searches.length === 0) return null;

  function repeat(search: SearchCardRecord) {
    RecentSearchCityClicked({ label: getSearchLabel(search) });
    // A search for a hotel leads to the hotel's own page, so the layer with the search card has to
    // close as well. For other types it stays open.
    if (isProperty(search.type)) closeAllModal?.();
    dispatch(repeatSearch(search));
    handleClose();
  }

  // The index is the key, because a record has no id and the same title can occur twice.
  return (
    <PlaceBlock heading={Strings.CALENDAR.RECENTLY_SEARCHED} name="recentSearch">
      {searches.map((search, index) => (
        <PlaceRow
          key={index}
          icon="history"
          title={search.cardSearchTitle}
          subtitle={describe(search)}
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

/**
 * For a search without a city this gives, for example, "Fri, 14 Aug - Sun, 16 Aug, 2 Guests". A
 * missing city is left out together with its comma.
 */
function describe(search: SearchCardRecord) {
  const { city, displayCheckIn, displayCheckOut, guests } = describeSearch(search);
  // If the number of guests is missing or 0, `party` is falsy too, and the filter drops it.
  const party = guests && Utils.getPluralText(guests, 'Guest', false, true);
  return [city, `${displayCheckIn} - ${displayCheckOut}`, party].filter(Boolean).join(', ');
}
