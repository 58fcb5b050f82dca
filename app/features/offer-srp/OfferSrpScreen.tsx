import { useRoute } from '@react-navigation/native';
import { ConsumerComps } from '@tarvilo/ui-kit';
import { type ComponentProps, useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { LoaderSize, LoadingSpinner, SafeAreaWrapper } from '#/core/components';
import { Coverable } from '#/core/components/Coverable';
import { KeepPlace } from '#/core/components/KeepPlace';
import { StayBar } from '#/core/components/StayBar';
import { Color, DP, Strings } from '#/core/constants';
import { areDatesRefused } from '#/core/errors/ApiError';
import { NavigationService, SCREENS } from '#/core/navigation';
import { useRouteParams } from '#/core/navigation/useRouteParams';
import { useShownSearch } from '#/core/useShownSearch';
import { selectPageErrors } from '#/state/app/selectors';
import { selectIsLoggedIn } from '#/state/profile/selectors';
import { isSameStay } from '#/state/search/stay';
import { SearchCalenderModalType } from '#/state/search/types';
import { useAppDispatch, useAppSelector } from '#/state/store/hooks';
import { SearchLayer } from '../search';
import { CityList } from './components/CityList';
import { DealHeader } from './components/DealHeader';
import { DealHotels } from './components/DealHotels';
import { closeDeal, fetchOfferSrpData } from './slice';
import { DealTemplate } from './types';
import { useDeal } from './useDeal';

const { CHANGE_DATES } = Strings.NO_PROPERTIES;

/** The page of a deal. The server decides whether the page shows terms, cities or hotels. */
export default function OfferSrpScreen() {
  const dispatch = useAppDispatch();
  const { dealName, dealParams } = useRouteParams<'OffersSrp'>();
  const { key: route } = useRoute();
  const deal = useDeal();
  const { search } = useShownSearch(isSameStay);
  const isMember = useAppSelector(selectIsLoggedIn);
  const [selectedModal, setSelectedModal] = useState<SearchCalenderModalType>();
  const closeSearch = () => setSelectedModal(undefined);

  const load = (page?: number) =>
    dispatch(fetchOfferSrpData({ route, page, dealName, params: dealParams }));
  const loadFirstPage = useEffectEvent(() => void load());
  // Load the deal again when `isMember` changes, because members pay less.
  useEffect(() => loadFirstPage(), [dealName, dealParams, search, isMember]);

  useEffect(
    () => () => {
      dispatch(closeDeal(route));
    },
    [dispatch, route],
  );

  const changeDates = () => setSelectedModal(SearchCalenderModalType.CHECK_IN);
  const error = useAppSelector(selectPageErrors)[SCREENS.OFFERS_SRP];
  const isFirstPage = deal.searchParams.page === 1;
  return (
    <>
      <Coverable isCovered={!!selectedModal}>
        <SafeAreaWrapper
          disableBottom
          header={
            deal.dealTemplate === DealTemplate.PROPERTIES ? (
              <Header edit={setSelectedModal} />
            ) : undefined
          }
          headerTitle={deal.dealTitle}
          errorButton={
            areDatesRefused(error)
              ? { buttonText: CHANGE_DATES, onPressButton: changeDates }
              : undefined
          }
        >
          <View style={styles.page}>
            {deal.loading && isFirstPage ? (
              <View style={styles.loading}>
                <LoadingSpinner size={LoaderSize.LARGE} />
              </View>
            ) : (
              <Deal loadMore={load} changeDates={changeDates} />
            )}
          </View>
        </SafeAreaWrapper>
      </Coverable>
      {selectedModal && <SearchLayer part={selectedModal} onClose={closeSearch} />}
    </>
  );
}

interface HeaderProps {
  edit: (part: SearchCalenderModalType) => void;
}

const Header = ({ edit }: HeaderProps) => (
  <View style={styles.bar}>
    <View style={styles.back}>
      <ConsumerComps.StackHeader onBackClick={NavigationService.goBack} />
    </View>
    <StayBar edit={edit} style={styles.stay} />
  </View>
);

function Deal(ways: Omit<ComponentProps<typeof DealHotels>, 'header'>) {
  const deal = useDeal();
  const { cities, dealButtonText, dealDeatils, dealTemplate, pageBanner } = deal;
  const header = pageBanner?.url ? (
    <DealHeader
      banner={pageBanner}
      dealDetails={dealDeatils}
      dealButtonText={dealButtonText}
      isCitiesHeader={dealTemplate === DealTemplate.CITIES}
    />
  ) : null;

  switch (dealTemplate) {
    case DealTemplate.TEXT:
      return <ScrollView contentContainerStyle={styles.text}>{header}</ScrollView>;
    case DealTemplate.CITIES:
      return <CityList header={header} cities={cities} />;
    case DealTemplate.PROPERTIES:
      return (
        <KeepPlace>
          <DealHotels header={header} {...ways} />
        </KeepPlace>
      );
    default:
      return null;
  }
}

const styles = StyleSheet.create({
  // The default background on iOS is dark blue.
  page: { flex: 1, backgroundColor: Color.WHITE },
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { paddingBottom: 220 },
  bar: { flexDirection: 'row', alignItems: 'center', backgroundColor: Color.THEME_BLUE },
  back: { width: DP._60 },
  stay: { flex: 1 },
});
