/*
 * Shows cities as a row of round pictures that scrolls sideways, below a heading with an optional
 * remark. Records without a usable name are dropped, and a press on one of the others calls
 * `onPress` with the name of that city. No state is kept here, so the caller decides what a name
 * leads to.
 */
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { FText } from '../../text/FText';
import { Color } from '../../theme/color';
import { entriesOf, wordsOf } from '../../utils';
import { RenderPopularCity, type QuickSearchCity } from './RenderPopularCity';
import { SectionHeading } from './SectionHeading';

interface PopularCityListProps {
  title?: string;
  subTitle?: string;
  popularCities: QuickSearchCity[];
  /**
   * Gets the name exactly as the record has it, not the result of `wordsOf`.
   */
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
  // The filter runs before `map`, so `index` counts the cities shown and not the records received.
  // If the first record has no name, the second gets index 0.
  const cities = entriesOf(popularCities).filter(({ name }) => wordsOf(name));
  const remark = wordsOf(subTitle);
  return (
    <View style={[styles.widget, containerStyle]}>
      <SectionHeading title={title} testID="label-quickCity-title" style={headerContainerStyle}>
        {remark ? <FText style={styles.subTitle}>{remark}</FText> : null}
      </SectionHeading>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        bounces={false}
        keyboardShouldPersistTaps="always"
        style={styles.strip}
        contentContainerStyle={styles.cities}
      >
        {cities.map((city, index) => (
          <RenderPopularCity
            key={index}
            city={city}
            index={index}
            onPress={() => onPress(city.name)}
          />
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * The pictures start 16 below the heading, 12 of margin plus 4 of padding. The bottom margin of -4
 * cancels the lower padding.
 */
const styles = StyleSheet.create({
  widget: { backgroundColor: Color.WHITE },
  subTitle: { fontSize: 12, color: Color.PAYNE_GREY },
  // The padding leaves room for the browser's focus ring. Otherwise the scroll view would cut the
  // ring off.
  strip: { marginTop: 12, marginBottom: -4 },
  cities: { gap: 16, paddingHorizontal: 16, paddingVertical: 4 },
});
