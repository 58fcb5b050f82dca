/*
 * Fills the page when a search has no hotels to show. It picks a text from the last search and the
 * state of the results, together with one or two buttons that fit the case. The first check that
 * applies decides: an error, then filters, then a nearby search, then a named place. The buttons
 * open the search card, repeat the request or clear the filters. Unless there was an error,
 * popular cities below offer a new search.
 */
import { Button, ConsumerComps, FImage, FText } from '@tarvilo/ui-kit';
import { type ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Color, DP, ERROR_CONSTANTS, ImageConst, Strings } from '#/core/constants';
import { hasPlace, selectLastSearchedData } from '#/state/search/selectors';
import { updateLastSearchData, updateSearchData } from '#/state/search/slice';
import { ProductSearchType, SearchCalenderModalType } from '#/state/search/types';
import { useAppDispatch, useAppSelector } from '#/state/store/hooks';
import { isNarrowed, readSearch } from '../searchQuery';
import { selectSrp } from '../selectors';
import { fetchSRPData } from '../slice';

interface NoPropertiesUIProps {
  /** Title of the search. */
  title: string;
  /** Opens the search card at this part. */
  edit: (part: SearchCalenderModalType) => void;
}

const { BTN_TEXT, CHANGE_DATES, CLEAR_FILTERS, ERROR_MESSAGE, NO_MATCH, NONE_NEAR_YOU } =
  Strings.NO_PROPERTIES;
const { SEARCH_FOR_A_CITY_LOCALITY_OR_LANDMARK } = Strings.CALENDAR.SEARCH_CARD;

/** Explains why there are no results, and shows what the guest can do. */
export function NoPropertiesUI({ title, edit }: NoPropertiesUIProps) {
  const dispatch = useAppDispatch();
  const search = useAppSelector(selectLastSearchedData);
  const { areDatesRefused, error, filterData } = useAppSelector(selectSrp);
  // The picture is square and takes a little more than half of the window: 212 at a width of 400.
  const pictureSize = useWindowDimensions().width * 0.53;

  // Each way out has a label and a handler. The labels also serve as React keys, so two ways that
  // are shown together need different labels.
  const changeDates = {
    label: CHANGE_DATES,
    onPress: () => edit(SearchCalenderModalType.CHECK_IN),
  };
  const tryAgain = {
    label: ERROR_CONSTANTS.BTN_TRY_AGAIN,
    onPress: () => dispatch(fetchSRPData({ showFullScreenLoader: true })),
  };
  const changePlace = {
    label: BTN_TEXT,
    onPress: () => edit(SearchCalenderModalType.CITY_SEARCH),
  };
  const clearFilters = {
    label: CLEAR_FILTERS,
    // This action clears the filters of a link. The page then reloads and clears the filters that
    // the guest has chosen.
    onPress: () => dispatch(updateLastSearchData({ ...search, filterObject: undefined })),
  };

  // Text and button for a search without an error, filters, a nearby search or a title. The last
  // two branches below replace just the text, so they keep the button that changes the place.
  let text: ReactNode = SEARCH_FOR_A_CITY_LOCALITY_OR_LANDMARK;
  let ways = [changePlace];
  if (error) {
    text = error;
    // The first entry becomes the primary button. If the dates were refused, changing them comes
    // first; after another error, trying again does.
    ways = areDatesRefused ? [changeDates, tryAgain] : [tryAgain, changeDates];
  } else if (hasPlace(search) && isNarrowed(search, filterData)) {
    // This check stands before the ones for a nearby search and a title, because with filters set
    // the place itself may well have hotels. Clearing the filters is therefore offered before
    // another place.
    text = NO_MATCH;
    ways = [clearFilters, changePlace];
  } else if (readSearch(search).isNearYou) {
    text = NONE_NEAR_YOU;
  } else if (title) {
    text = (
      <>
        {ERROR_MESSAGE}
        <FText type="bold" style={styles.text}>{`${title}.`}</FText>
      </>
    );
  }

  return (
    <ScrollView style={styles.page}>
      <View style={styles.card}>
        <FImage source={ImageConst.noHotelImage()} width={pictureSize} height={pictureSize} />
        <FText role="alert" style={styles.text}>
          {text}
        </FText>
        {ways.map(({ label, onPress }, index) => (
          <Button
            key={label}
            type={index === 0 ? 'PRIMARY' : 'SECONDARY'}
            textFont="medium"
            onPress={onPress}
            style={styles.button}
          >
            {label}
          </Button>
        ))}
      </View>
      {error ? null : <OtherCities />}
    </ScrollView>
  );
}

function OtherCities() {
  const dispatch = useAppDispatch();
  // The first entry is "Near You", not a city.
  const [, ...cities] = useAppSelector(({ homeReducer }) => homeReducer.popularCities);

  // The array is empty if the store has no entries, and also if it has just the first one, which
  // is skipped above.
  if (cities.length === 0) return null;

  // The search holds just the name of the city and goes straight to the store, so the guest does
  // not have to pass through the search card.
  const search = (city: string) =>
    dispatch(
      updateSearchData({ type: ProductSearchType.QUICK, _city: { city }, updateRecent: true }),
    );

  return (
    <ConsumerComps.PopularCityList
      title={Strings.SRP.POPULAR_CITIES}
      popularCities={cities}
      onPress={search}
      containerStyle={styles.cities}
    />
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: Color.WHITE },
  card: {
    alignItems: 'center',
    gap: DP._16,
    paddingVertical: DP._32,
    paddingHorizontal: DP._24,
  },
  text: { fontSize: DP._16, lineHeight: DP._24, textAlign: 'center' },
  button: { minWidth: DP._200, paddingHorizontal: DP._32 },
  cities: { borderTopWidth: DP._12, borderColor: Color.GREY_F5, paddingVertical: DP._16 },
});
