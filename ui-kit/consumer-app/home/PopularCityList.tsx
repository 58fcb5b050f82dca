import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { FText } from '../../text/FText';
import { Color } from '../../theme/color';
import { tID } from '../../utils';
import { RenderPopularCity, type QuickSearchCity } from './RenderPopularCity';

interface PopularCityListProps {
  title?: string;
  subTitle?: string;
  popularCities: QuickSearchCity[];
  /** Gets the name of the city. */
  onPress: (name: string) => void;
  headerContainerStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

export function PopularCityList({
  title,
  subTitle,
  popularCities,
  onPress,
  headerContainerStyle,
  containerStyle,
}: PopularCityListProps) {
  return (
    <View style={[styles.widget, containerStyle]}>
      <View style={[styles.header, headerContainerStyle]}>
        {title ? (
          <FText
            weight={500}
            role="heading"
            testID={tID('label-quickCity-title')}
            style={styles.title}
          >
            {title}
          </FText>
        ) : null}
        {subTitle ? <FText style={styles.subTitle}>{subTitle}</FText> : null}
      </View>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        bounces={false}
        keyboardShouldPersistTaps="always"
        style={styles.strip}
        contentContainerStyle={styles.cities}
      >
        {popularCities.map((city, index) => (
          <RenderPopularCity
            key={city.name}
            city={city}
            index={index}
            onPress={() => onPress(city.name)}
          />
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  widget: { backgroundColor: Color.WHITE },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    marginHorizontal: 16,
  },
  title: { flexShrink: 1, fontSize: 16 },
  subTitle: { fontSize: 12, color: Color.PAYNE_GREY },
  strip: { marginTop: 16 },
  cities: { gap: 16, paddingHorizontal: 16 },
});
