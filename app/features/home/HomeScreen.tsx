import { ConsumerComps, FImage, FText } from '@tarvilo/ui-kit';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Color, DP, ImageConst } from '#/core/constants';
import { SafeAreaWrapper } from '#/core/components';
import { fetchHomeData } from '#/state/home/slice';
import { openHotel } from '#/core/navigation';
import { isProperty } from '#/lib/places/suggestions';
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
  const quickSearch = homeData?.quickSearch;

  useEffect(() => {
    dispatch(fetchHomeData({ retry: true }));
  }, [dispatch]);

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
    <SafeAreaWrapper disableBottom barBackgroundColor={Color.THEME_BLUE}>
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
        </View>
        {quickSearch?.cities && (
          <ConsumerComps.PopularCityList
            title={quickSearch.title}
            subTitle={quickSearch.subTitle}
            popularCities={quickSearch.cities}
            onPress={searchCity}
            containerStyle={styles.section}
          />
        )}
      </ScrollView>
    </SafeAreaWrapper>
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
});
