/*
 * Shows the hotel brands as a row of cards below a heading. Brands without a usable title are
 * dropped, and a press hands the caller the whole record instead of just a name.
 */
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Color } from '../../theme/color';
import { entriesOf, wordsOf } from '../../utils';
import { RenderTarvBrand, type BrandCard } from './RenderTarvBrand';
import { SectionHeading } from './SectionHeading';

interface ZedoVederaVuZivoProps {
  title: string;
  data: BrandCard[];
  /**
   * If this is missing, the cards must get undefined and not a wrapper function, because a card is
   * a button as soon as it has an `onPress`.
   */
  onPress?: (brand: BrandCard) => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The hotel brands of the chain and what each stands for. */
export function ZedoVederaVuZivo({ title, data, onPress, containerStyle }: ZedoVederaVuZivoProps) {
  const brands = entriesOf(data).filter((brand) => wordsOf(brand.title));
  return (
    <View style={[styles.widget, containerStyle]}>
      <SectionHeading title={title} testID="label-our-brands" />
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        bounces={false}
        contentContainerStyle={styles.brands}
      >
        {brands.map((brand, index) => (
          <RenderTarvBrand
            key={index}
            item={brand}
            index={index}
            onPress={onPress && (() => onPress(brand))}
          />
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * The left padding of 10 and the card's own margin of 6 place the first card 16 from the edge, in
 * line with the heading.
 */
const styles = StyleSheet.create({
  widget: { width: '100%', backgroundColor: Color.WHITE },
  brands: { paddingTop: 10, paddingLeft: 10, paddingRight: 30 },
});
