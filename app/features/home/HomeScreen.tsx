import { FText } from '@tarvilo/ui-kit';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaWrapper } from '../../core/components/SafeAreaWrapper';
import { LoadingSpinner } from '../../core/components/LoadingSpinner';
import { fetchHomeData } from '../../core/home/slice';
import { useAppDispatch, useAppSelector } from '../../core/store/storeRef';
import { Color } from '../../core/theme/color';
import { getPluralText } from '../../core/utils/plural';

/** The cities of the chain, until the home page is built. */
export function HomeScreen() {
  const dispatch = useAppDispatch();
  const cities = useAppSelector(({ homeReducer }) => homeReducer.searchPopularCities);

  useEffect(() => {
    dispatch(fetchHomeData({ retry: true }));
  }, [dispatch]);

  return (
    <SafeAreaWrapper style={styles.screen}>
      <ScrollView contentContainerStyle={styles.page}>
        <FText role="heading" type="medium" style={styles.title}>
          Where to next?
        </FText>
        {cities?.length === 0 && <LoadingSpinner />}
        {cities?.map(({ name, hotels }) => (
          <View key={name} style={styles.city}>
            <FText type="medium">{name}</FText>
            <FText style={styles.hotels}>{getPluralText(hotels, 'hotel', false, true)}</FText>
          </View>
        ))}
      </ScrollView>
    </SafeAreaWrapper>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: Color.BACKGROUND },
  page: { padding: 16, gap: 12 },
  title: { fontSize: 20, paddingVertical: 8 },
  city: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    padding: 16,
    borderRadius: 8,
    backgroundColor: Color.WHITE,
  },
  hotels: { color: Color.GREY_7C },
});
