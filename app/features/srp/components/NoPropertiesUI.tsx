import { Button, ConsumerComps, FImage, FText } from '@tarvilo/ui-kit';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Color, DP, ERROR_CONSTANTS, ImageConst, Strings } from '#/core/constants';
import { updateSearchData } from '#/state/search/slice';
import { ProductSearchType } from '#/state/search/types';
import { useAppDispatch, useAppSelector } from '#/state/store/hooks';
import { fetchSRPData } from '../slice';

interface NoPropertiesUIProps {
  /** Empty where the search names no place. */
  cityName: string;
  /** Why there are no results; empty when the search simply found none. */
  error: string;
  onLocationChange: () => void;
}

const { BTN_TEXT, CHANGE_DATES, ERROR_MESSAGE } = Strings.NO_PROPERTIES;

/** Takes the place of the results, and offers a way on. */
export function NoPropertiesUI({ cityName, error, onLocationChange }: NoPropertiesUIProps) {
  const dispatch = useAppDispatch();
  const pictureSize = useWindowDimensions().width * 0.53;

  return (
    <ScrollView style={styles.page}>
      <View style={styles.card}>
        <FImage source={ImageConst.noHotelImage()} width={pictureSize} height={pictureSize} />
        <FText role="alert" style={styles.text}>
          {error || !cityName ? (
            error || Strings.CALENDAR.SEARCH_CARD.SEARCH_FOR_A_CITY_LOCALITY_OR_LANDMARK
          ) : (
            <>
              {ERROR_MESSAGE}
              <FText type="bold" style={styles.text}>{`${cityName}.`}</FText>
            </>
          )}
        </FText>
        <Button textFont="medium" onPress={onLocationChange} style={styles.button}>
          {error ? CHANGE_DATES : BTN_TEXT}
        </Button>
        {error ? (
          <Button
            type="SECONDARY"
            textFont="medium"
            onPress={() => dispatch(fetchSRPData({ showFullScreenLoader: true }))}
            style={styles.button}
          >
            {ERROR_CONSTANTS.BTN_TRY_AGAIN}
          </Button>
        ) : null}
      </View>
      {error ? null : <OtherCities />}
    </ScrollView>
  );
}

function OtherCities() {
  const dispatch = useAppDispatch();
  // The first entry stands for the surroundings of the guest.
  const [, ...cities] = useAppSelector(({ homeReducer }) => homeReducer.popularCities);

  if (cities.length === 0) return null;

  function search(city: string) {
    const { QUICK } = ProductSearchType;
    dispatch(updateSearchData({ type: QUICK, _city: { city }, updateRecent: true }));
    dispatch(fetchSRPData({ showFullScreenLoader: true, clearFilter: true }));
  }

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
