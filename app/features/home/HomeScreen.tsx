import { useIsFocused, useScrollToTop } from '@react-navigation/native';
import { AppSourceAndTag, ConsumerComps, SafeAreaHOC } from '@tarvilo/ui-kit';
import { type RefObject, useCallback, useEffect, useLayoutEffect, useMemo, useRef } from 'react';
import { RefreshControl, ScrollView, StyleSheet, View } from 'react-native';
import { BottomNavigationBar } from '#/core/analytics';
import { Color, DP, Strings, Utils } from '#/core/constants';
import { usePageError } from '#/core/errors/usePageError';
import { useBookingChanges } from '#/core/useBookingChanges';
import { selectFirstName, selectHomeData, selectShownHome } from '#/state/home/selectors';
import { fetchHomeData } from '#/state/home/slice';
import { selectIsLoggedIn, selectUserData } from '#/state/profile/selectors';
import { updateGuests } from '#/state/search/slice';
import { useAppDispatch, useAppSelector, useAppStore } from '#/state/store/hooks';
import { SearchCard } from '../search';
import { ComponentMapping } from '../sections';
import { HomeFooter } from './components/HomeFooter';
import { HomeLoading } from './components/HomeLoading';
import { HomeTitleBar } from './components/HomeTitleBar';
import { LoadError } from './components/LoadError';

/**
 * Shows the search, and below it the sections that the server sends. The guest can search even if
 * the sections fail to load.
 */
export function HomeScreen() {
  const dispatch = useAppDispatch();
  const homeData = useAppSelector(selectShownHome);
  const defaultMinGuests = useAppSelector((state) => selectHomeData(state).defaultMinGuests);
  const firstName = useAppSelector(selectFirstName);
  const guests = useAppSelector(({ searchReducer }) => searchReducer.searchCardData.guests);
  const hasFailed = !!usePageError();
  const page = useRef<ScrollView>(null);
  useScrollToTop(page);

  const load = useCallback(() => dispatch(fetchHomeData()), [dispatch]);

  useEffect(() => {
    if (guests == null && defaultMinGuests) dispatch(updateGuests(defaultMinGuests));
  }, [dispatch, guests, defaultMinGuests]);

  // The sections are the longest part of the page. Because of `useMemo`, they don't render again
  // when something above them changes.
  const sections = useMemo(
    () =>
      !Utils.isEmpty(homeData) && (
        <ComponentMapping data={homeData} source={AppSourceAndTag.HOME}>
          <HomeFooter message={homeData?.footerMsg} />
        </ComponentMapping>
      ),
    [homeData],
  );

  return (
    <SafeAreaHOC disableBottom barBackgroundColor={Color.THEME_BLUE}>
      <ScrollView
        ref={page}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        refreshControl={<RefreshControl refreshing={false} onRefresh={load} />}
        style={[styles.page, !homeData && styles.searchAlone]}
        contentContainerStyle={styles.content}
      >
        <View style={styles.band}>
          <HomeTitleBar />
          <ConsumerComps.GuestGreeting firstName={firstName} />
          <SearchCard btnText={Strings.HOME.SEARCH_TARVILO} navigateToSrpOnUpdate updateLocation />
          {hasFailed && !homeData && <LoadError onRefresh={load} />}
        </View>
        {!homeData && !hasFailed && <HomeLoading />}
        {sections}
      </ScrollView>
      <Visits page={page} load={load} />
    </SafeAreaHOC>
  );
}

interface VisitsProps {
  page: RefObject<ScrollView | null>;
  load: () => void;
}

/**
 * Loads the page when the guest opens the tab. This is a separate component, so that only this
 * component renders again on each visit, and not the whole page.
 */
function Visits({ page, load }: VisitsProps) {
  const { getState } = useAppStore();
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  const isFocused = useIsFocused();
  const changes = useBookingChanges();

  // The content of the page depends on the guest, so load it again when they sign in or out.
  // `useLayoutEffect` sends the request before the browser paints, because painting takes long on
  // slow phones.
  useLayoutEffect(() => {
    if (isFocused) load();
  }, [load, isFocused, isLoggedIn, changes]);

  useLayoutEffect(() => {
    if (!isFocused) return;
    page.current?.scrollTo({ y: 0, animated: true });
    BottomNavigationBar({
      action: 'HomeTab Clicked',
      label: 'HomeTab',
      ...(isLoggedIn && { available_tarvcredits: selectUserData(getState()).totalPoints }),
    });
  }, [getState, page, isFocused, isLoggedIn]);

  return null;
}

const styles = StyleSheet.create({
  page: { backgroundColor: Color.WHITE },
  searchAlone: { backgroundColor: Color.THEME_BLUE },
  content: { flexGrow: 1 },
  band: {
    paddingHorizontal: DP._16,
    paddingBottom: DP._24,
    backgroundColor: Color.THEME_BLUE,
  },
});
