/*
 * Draws one city of the quick search as a button with a round picture above the name. The name
 * alone decides what the circle holds: the text for the current position gets a glyph, any other
 * name gets the picture from `icon`. The press passes no arguments, so the caller has to bind the
 * city to `onPress` beforehand.
 */
import { StyleSheet, View } from 'react-native';
import { FTouchableOpacity } from '../../button/FTouchableOpacity';
import { FImage } from '../../images/FImage';
import { Strings } from '../../strings/consumer';
import { FText } from '../../text/FText';
import { Color } from '../../theme/color';
import { tID, wordsOf } from '../../utils';
import { Glyph } from '../Glyph';

export interface QuickSearchCity {
  /** "Near You" means the guest's current position. */
  name: string;
  /** URL of the picture. */
  icon?: string;
}

interface RenderPopularCityProps {
  city: QuickSearchCity;
  onPress: () => void;
  /** Position in the list. The test ids contain it. */
  index: number;
}

/**
 * The comparison of the name is exact and respects case. "Near You" gets the glyph even if the
 * record has an `icon`, while "near you" is an ordinary city with a picture.
 */
export function RenderPopularCity({
  city: { name, icon },
  onPress,
  index,
}: RenderPopularCityProps) {
  return (
    <FTouchableOpacity
      testID={tID(`button-quickCity-${index}`)}
      accessibilityRole="button"
      activeOpacity={0.5}
      onPress={onPress}
    >
      <View testID={tID(`container-quickCity-image-${index}`)} style={styles.city}>
        {name === Strings.city_near_you ? (
          <View style={[styles.picture, styles.nearYou]}>
            <Glyph
              name="navigation-variant"
              size={24}
              color={Color.LINK}
              testID={`icon-quickCity-nearBy-${index}`}
            />
          </View>
        ) : (
          <FImage
            source={{ uri: wordsOf(icon) }}
            style={styles.picture}
            testID={tID(`image-quickCity-${index}`)}
          />
        )}
        <FText testID={tID(`value-quickCity-${index}`)} style={styles.name}>
          {name}
        </FText>
      </View>
    </FTouchableOpacity>
  );
}

/**
 * The radius of 25 is half of the side, which gives a circle. The glyph's box uses the same
 * `picture` style, so the names line up whichever of the two is drawn.
 */
const styles = StyleSheet.create({
  city: { alignItems: 'center' },
  picture: { width: 50, height: 50, borderRadius: 25 },
  nearYou: { alignItems: 'center', justifyContent: 'center', backgroundColor: Color.ALICE_BLUE },
  name: { marginTop: 5, fontSize: 12, color: Color.RUDA_ZADOD_EZAR },
});
