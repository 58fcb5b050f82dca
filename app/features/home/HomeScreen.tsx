import { useIsFocused } from '@react-navigation/native';
import { ConsumerComps, FImage, FText, FTouchableOpacity, SafeAreaHOC } from '@tarvilo/ui-kit';
import { useCallback, useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Color, DP, ImageConst, Strings, Utils } from '#/core/constants';
import { PartBoundary } from '#/core/components';
import { fetchHomeData } from '#/state/home/slice';
import { openHotel, TABS } from '#/core/navigation';
import { isProperty } from '#/lib/places/suggestions';
import { selectIsLoggedIn } from '#/state/profile/selectors';
import { getSearchedHotel } from '#/state/property/searchedHotel';
import { selectCurrentSearchData } from '#/state/search/selectors';
import { updateGuests, updateSearchData } from '#/state/search/slice';
import { ProductSearchType } from '#/state/search/types';
import { useAppDispatch, useAppSelector, useAppStore } from '#/state/store/hooks';
import { SearchCard } from '../search';

/** The search and the quick searches. The other sections of the home page are not built yet. */
export function HomeScreen() {
  const dispatch = useAppDispatch();
  const { getState } = useAppStore();
  const { defaultMinGuests, homeData } = useAppSelector(({ homeReducer }) => homeReducer);
  const guests = useAppSelector(({ searchReducer }) => searchReducer.searchCardData.guests);
  const hasFailed = useAppSelector(
    ({ appReducer }) => appReducer.errorInfo.onScreen === TABS.SEARCH,
  );
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  const isFocused = useIsFocused();
  const quickSearch = homeData?.quickSearch;

  const load = useCallback(() => dispatch(fetchHomeData({ retry: true })), [dispatch]);
  // The server composes the page anew for a guest who has signed in, or whose session has ended.
  useEffect(() => {
    if (isFocused) load();
  }, [load, isFocused, isLoggedIn]);

  useEffect(() => {
    if (guests == null && defaultMinGuests) dispatch(updateGuests(defaultMinGuests));
  }, [dispatch, guests, defaultMinGuests]);

  function searchCity(city: string) {
    const { QUICK } = ProductSearchType;
    dispatch(
      updateSearchData({ type: QUICK, _city: { city }, updateRecent: true, navigateToSrp: true }),
    );
  }

  /** The search itself opens the results, but leaves a single hotel to whoever offered it. */
  function openSearchedHotel() {
    const search = selectCurrentSearchData(getState());
    if (search && isProperty(search.type)) openHotel(getSearchedHotel(search));
  }

  return (
    <SafeAreaHOC disableBottom barBackgroundColor={Color.THEME_BLUE}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        style={styles.page}
      >
        <View style={styles.band}>
          <FImage source={ImageConst.brandBigLogo()} style={styles.logo} />
          <FText role="heading" weight={500} style={styles.greeting}>
            Where to next?
          </FText>
          <SearchCard
            btnText="Search Tarvilo"
            navigateToSrpOnUpdate
            updateLocation
            callBack={openSearchedHotel}
          />
          {hasFailed && !homeData && <LoadError onRefresh={load} />}
        </View>
        <PartBoundary of={quickSearch}>
          {quickSearch?.cities && (
            <ConsumerComps.PopularCityList
              title={quickSearch.title}
              subTitle={quickSearch.subTitle}
              popularCities={quickSearch.cities}
              onPress={searchCity}
              containerStyle={styles.section}
            />
          )}
        </PartBoundary>
      </ScrollView>
    </SafeAreaHOC>
  );
}

/** Whoever knows where to go can still search. */
function LoadError({ onRefresh }: { onRefresh: () => void }) {
  return (
    <View role="alert" style={styles.error}>
      <FText testID={Utils.tID('label-error-msg')} style={styles.errorText}>
        {Strings.HOME.SOMETHING_WENT_WRONG}
      </FText>
      <FTouchableOpacity
        testID={Utils.tID('btn-refresh')}
        accessibilityRole="button"
        activeOpacity={0.6}
        onPress={onRefresh}
        style={styles.refresh}
      >
        <FText testID={Utils.tID('label-refresh')} style={styles.errorText}>
          {Strings.HOME.REFRESH}
        </FText>
      </FTouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: Color.WHITE },
  band: {
    paddingTop: DP._24,
    paddingHorizontal: DP._16,
    paddingBottom: DP._24,
    backgroundColor: Color.THEME_BLUE,
  },
  logo: { width: 106, height: 20 },
  greeting: { marginVertical: DP._20, fontSize: DP._20, color: Color.WHITE },
  section: { paddingVertical: DP._24 },
  error: { alignItems: 'center', gap: DP._16, height: 200, paddingTop: DP._20 },
  errorText: { fontSize: DP._14, color: Color.WHITE },
  refresh: {
    alignItems: 'center',
    width: DP._80,
    paddingVertical: DP._8,
    borderWidth: DP._1,
    borderRadius: DP._8,
    borderColor: Color.WHITE,
  },
});
