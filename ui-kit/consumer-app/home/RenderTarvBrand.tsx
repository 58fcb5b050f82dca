/*
 * Draws one brand as a card, with its picture and title at the top and its features below a thin
 * rule. The whole card is a single press target, so a press on the text of a feature counts as a
 * press on the brand. The card keeps no state, and `onPress` alone decides whether it acts as a
 * button.
 */
import { StyleSheet, View } from 'react-native';
import { FTouchableOpacity } from '../../button/FTouchableOpacity';
import { FImage } from '../../images/FImage';
import { FText } from '../../text/FText';
import { Color } from '../../theme/color';
import { entriesOf, tID, wordsOf } from '../../utils';

export interface BrandCard {
  title: string;
  /** URL of a picture. The `icon` of each bullet is a URL, too. */
  icon: string;
  /**
   * If there are no bullets, the rule above them is left out as well.
   */
  bullets?: { icon: string; text: string }[];
}

interface RenderTarvBrandProps {
  item: BrandCard;
  /** If `onPress` is missing, the card cannot be pressed. */
  onPress?: () => void;
  /** Position in the list. The test ids contain it. */
  index: number;
}

/**
 * Without `onPress` the card has the role of text and cannot take the focus, so screen readers do
 * not announce a button that does nothing.
 */
export function RenderTarvBrand({
  item: { title, icon, bullets },
  onPress,
  index,
}: RenderTarvBrandProps) {
  // The length check below needs a list even if `bullets` is missing or null. `place` counts
  // within one card, so the test ids of the features repeat from card to card.
  const features = entriesOf(bullets);
  return (
    <FTouchableOpacity
      accessibilityRole={onPress ? 'button' : 'text'}
      focusable={!!onPress}
      onPress={onPress}
      style={styles.card}
    >
      <View style={styles.heading}>
        <FImage
          source={{ uri: wordsOf(icon) }}
          style={styles.picture}
          testID={tID(`image-tarvBrand-${index}`)}
        />
        <FText testID={tID(`label-tarvBrand-${index}`)} style={styles.title}>
          {wordsOf(title)}
        </FText>
      </View>
      {features.length > 0 ? (
        <>
          <View style={styles.rule} />
          <View style={styles.features}>
            {features.map((feature, place) => (
              <View key={place} style={styles.feature}>
                <FImage
                  source={{ uri: wordsOf(feature.icon) }}
                  style={styles.featurePicture}
                  testID={tID(`image-tarvBrand-feature-${place}`)}
                />
                <FText testID={tID(`label-tarvBrand-feature-${place}`)} style={styles.featureText}>
                  {wordsOf(feature.text)}
                </FText>
              </View>
            ))}
          </View>
        </>
      ) : null}
    </FTouchableOpacity>
  );
}

/**
 * The fixed width keeps the cards equal whatever their texts are. `flex: 1` makes a long title
 * wrap in the space that is left: 278 - 2 for the borders - 32 for the padding - 48 for the
 * picture - 12 for the margin = 184.
 */
const styles = StyleSheet.create({
  card: {
    width: 278,
    marginHorizontal: 6,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Color.LIGHT_PERIWINKLE_TWO,
    backgroundColor: Color.WHITE,
  },
  heading: { flexDirection: 'row', alignItems: 'center', padding: 16, paddingBottom: 12 },
  picture: { width: 48, height: 48, borderRadius: 8 },
  title: { flex: 1, marginLeft: 12, fontSize: 14 },
  rule: { height: 1, marginHorizontal: 16, backgroundColor: Color.GREY_70, opacity: 0.15 },
  features: { padding: 14 },
  feature: { flexDirection: 'row', alignItems: 'center', paddingVertical: 5 },
  featurePicture: { width: 24, height: 24 },
  featureText: { flex: 1, marginLeft: 10, fontSize: 12, color: Color.PAYNE_GREY },
});
