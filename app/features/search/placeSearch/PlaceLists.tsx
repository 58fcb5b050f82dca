/*
 * Puts the rows that need no typing into one scrolling page: the search nearby, the recent
 * searches and the two city lists. The lists read their own data from the store, so only the
 * callbacks pass through here.
 */
import { memo } from 'react';
import { ScrollView } from 'react-native';
import { Color, Strings } from '#/core/constants';
import { updateSearchData } from '#/state/search/slice';
import { ProductSearchType } from '#/state/search/types';
import { useAppDispatch } from '#/state/store/hooks';
import { AllCitySearchCategories, PopularCitySearchCategories } from './CitySearchCategories';
import { PlaceRow } from './PlaceRow';
import { RecentSearchRow } from './RecentSearchRow';

interface PlaceListsProps {
  /**
   * Has to stay the same function between renders, like closeAllModal. A new one would defeat the
   * memo, and each render of the parent would render the lists again.
   */
  handleClose: () => void;
  closeAllModal?: () => void;
}

/** What the guest can choose without typing. Memoised, so that typing does not render it again. */
export const PlaceLists = memo(function PlaceLists({
  handleClose,
  closeAllModal,
}: PlaceListsProps) {
  const dispatch = useAppDispatch();

  function searchNearYou() {
    const type = ProductSearchType.NEAR_YOU;
    // Unlike a chosen city, this search also asks for the results page and for an entry in the
    // recent searches.
    dispatch(updateSearchData({ type, updateRecent: true, navigateToSrp: true }));
    handleClose();
  }

  // With "handled", the first tap on a row already chooses it while the keyboard is open, and does
  // not just close the keyboard.
  return (
    <ScrollView bounces={false} keyboardShouldPersistTaps="handled" keyboardDismissMode="on-drag">
      <PlaceRow
        icon="navigation-variant"
        iconColor={Color.LINK}
        title={Strings.CALENDAR.SEARCH_TARVILO_NEAR_YOU}
        onPress={searchNearYou}
        testIDs={nearYouIDs}
      />
      <RecentSearchRow handleClose={handleClose} closeAllModal={closeAllModal} />
      <PopularCitySearchCategories handleClose={handleClose} />
      <AllCitySearchCategories handleClose={handleClose} />
    </ScrollView>
  );
});

export const nearYouIDs = {
  row: 'button-nearYou',
  icon: 'icon-nearYou',
  title: 'lable-nearYou',
};
