import { useIsFocused } from '@react-navigation/native';
import { ConsumerComps } from '@tarvilo/ui-kit';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaWrapper } from '#/core/components';
import { Announcement } from '#/core/components/Announcement';
import { Coverable } from '#/core/components/Coverable';
import { KeepPlace } from '#/core/components/KeepPlace';
import { Color, DP, Utils } from '#/core/constants';
import { openHotel } from '#/core/navigation/openHotel';
import { usePageTitle } from '#/core/navigation/usePageTitle';
import { useRouteParams } from '#/core/navigation/useRouteParams';
import { useShownSearch } from '#/core/useShownSearch';
import { getSearchedHotel } from '#/state/property/searchedHotel';
import { getStayTexts } from '#/state/search/stay';
import {
  ProductSearchType,
  SearchCalenderModalType,
  type SearchCardRecord,
} from '#/state/search/types';
import { useAppDispatch, useAppSelector } from '#/state/store/hooks';
import { SearchLayer } from '../search';
import { CompleteFilter } from './components/CompleteFilter';
import { NoPropertiesUI } from './components/NoPropertiesUI';
import { ResultsList } from './components/ResultsList';
import { SrpHeader } from './components/SrpHeader';
import { selectPageState } from './selectors';
import { fetchSRPData, resetSRPData } from './slice';
import { useFreshPrices } from './useFreshPrices';

const { CHECK_IN, CHECK_OUT, CITY_SEARCH, GUEST } = SearchCalenderModalType;

/** The results page: the hotels of the last search. */
export default function SRPScreen() {
  const dispatch = useAppDispatch();
  const { search, isPlacePicked } = useShownSearch();
  const pageState = useAppSelector(selectPageState);
  const count = useAppSelector(({ srpReducer }) => srpReducer.totalProperties);
  const refreshSrp = useRouteParams<'Srp'>()?.refreshSrp;
  /**
   * The part of the search that the guest is changing in the layer over the page. `of` is the
   * search that the page showed when the layer opened. The layer closes when the page shows another
   * search.
   */
  const [edited, setEdited] = useState<{ part?: SearchCalenderModalType; of: SearchCardRecord }>();
  // If the search has no place, ask for one first.
  const firstPart = pageState === 'noPlace' ? CITY_SEARCH : undefined;
  const editedPart = edited?.of === search ? edited.part : firstPart;
  const edit = (part?: SearchCalenderModalType) => setEdited({ part, of: search });
  const closeSearch = () => edit();

  const isHotel = search.type === ProductSearchType.PROPERTY;
  const load = useEffectEvent(() => {
    const flags = { showFullScreenLoader: true, clearFilter: true, refreshData: refreshSrp };
    dispatch(fetchSRPData(flags));
    // If the guest has searched for a single hotel, open it at once.
    if (isPlacePicked && isHotel) openHotel(getSearchedHotel(search));
  });
  useEffect(() => load(), [search, refreshSrp]);
  useFreshPrices(useIsFocused());

  useEffect(
    () => () => {
      dispatch(resetSRPData());
    },
    [dispatch],
  );

  const title = (isHotel && search.data?.locality) || search.cardSearchTitle || '';
  const isNearGuest = search.type === ProductSearchType.NEAR_YOU;
  usePageTitle(isNearGuest ? 'Hotels near you' : title && `Hotels in ${title}`);
  const { checkIn, checkOut } = getStayTexts(search);
  const found =
    pageState === 'hotels' && count
      ? `${title}, ${Utils.getPluralText(count, 'result', false, true)}`
      : '';

  return (
    <SafeAreaWrapper>
      <Announcement text={found} />
      <Coverable isCovered={!!editedPart}>
        <SrpHeader title={title} onPressEdit={() => edit(CITY_SEARCH)} />
        <ConsumerComps.SearchStrip
          checkInDateFormatted={checkIn}
          checkOutDateFormatted={checkOut}
          guest={search.guests ?? 1}
          handleCheckInDatePress={() => edit(CHECK_IN)}
          handleCheckOutDatePress={() => edit(CHECK_OUT)}
          handleGuestPress={() => edit(GUEST)}
        />
        {pageState === 'outline' ? (
          <View style={styles.outline}>
            <ConsumerComps.SrpScreenLoading />
          </View>
        ) : pageState !== 'hotels' ? (
          <NoPropertiesUI title={title} edit={edit} />
        ) : (
          <View style={styles.results}>
            <CompleteFilter />
            <KeepPlace>
              <ResultsList title={title} />
            </KeepPlace>
          </View>
        )}
      </Coverable>
      {editedPart && <SearchLayer showCitySearch part={editedPart} onClose={closeSearch} />}
    </SafeAreaWrapper>
  );
}

const styles = StyleSheet.create({
  outline: { flex: 1, padding: DP._8, overflow: 'hidden', backgroundColor: Color.GREY_F5 },
  // The filters come before the list in the JSX. Otherwise the Tab key would reach them only after
  // every hotel. `column-reverse` shows the filters below the list.
  results: { flex: 1, flexDirection: 'column-reverse', backgroundColor: Color.GREY_F5 },
});
