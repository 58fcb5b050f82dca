import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { FText } from '../../text/FText';
import { Color } from '../../theme/color';
import { tID } from '../../utils';
import { RenderTarvBrand, type BrandCard } from './RenderTarvBrand';

interface ZedoVederaVuZivoProps {
  title: string;
  data: BrandCard[];
  onPress?: (brand: BrandCard) => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The hotel brands of the chain and what each stands for. */
export function ZedoVederaVuZivo({ title, data, onPress, containerStyle }: ZedoVederaVuZivoProps) {
  return (
    <View style={[styles.widget, containerStyle]}>
      <FText weight={500} role="heading" testID={tID('label-our-brands')} style={styles.title}>
        {title}
      </FText>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        bounces={false}
        contentContainerStyle={styles.brands}
      >
        {data.map((brand, index) => (
          <RenderTarvBrand
            key={brand.title}
            item={brand}
            index={index}
            onPress={onPress && (() => onPress(brand))}
          />
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  widget: { width: '100%', backgroundColor: Color.WHITE },
  title: { marginLeft: 16, fontSize: 16 },
  // The last card stands 20 further from the edge than the first.
  brands: { paddingTop: 10, paddingLeft: 10, paddingRight: 30 },
});
