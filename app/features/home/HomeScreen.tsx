import { useEffect } from 'react';
import { ActivityIndicator, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { FText } from '@tarvilo/ui-kit';
import { getCities, type homeReducer } from './slice';

type HomeRoot = { homeReducer: ReturnType<typeof homeReducer> };

export function HomeScreen() {
  const dispatch = useDispatch();
  const { popularCities, status } = useSelector((state: HomeRoot) => state.homeReducer);

  useEffect(() => {
    dispatch(getCities());
  }, [dispatch]);

  return (
    <ScrollView contentContainerStyle={styles.page}>
      <FText type="medium" style={styles.title}>
        Where to next?
      </FText>
      {status === 'loading' && popularCities.length === 0 && <ActivityIndicator />}
      {status === 'failed' && (
        <Pressable role="button" onPress={() => dispatch(getCities())} style={styles.city}>
          <FText>Our cities could not be loaded. Try again</FText>
        </Pressable>
      )}
      {popularCities.map(({ name, hotels }) => (
        <View key={name} style={styles.city}>
          <FText type="medium">{name}</FText>
          <FText style={styles.hotels}>{hotels === 1 ? '1 hotel' : `${hotels} hotels`}</FText>
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { padding: 16, gap: 12 },
  title: { fontSize: 20, paddingVertical: 8 },
  city: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    padding: 16,
    borderRadius: 8,
    backgroundColor: '#ffffff',
  },
  hotels: { color: '#75767c' },
});
