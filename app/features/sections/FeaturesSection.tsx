/*
 * Draws a row with a picture in a circle and, next to it, a title above a subtitle. The optional
 * `style` does two things: it is laid over the row, and its presence selects the colours.
 */
import { FImage, FText } from '@tarvilo/ui-kit';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Color, DP } from '#/core/constants';

interface FeaturesSectionProps {
  title: string;
  subTitle: string;
  /** URL of the picture. */
  icon: string;
  /** Only set on a dark background. */
  style?: StyleProp<ViewStyle>;
}

export function FeaturesSection({ title, subTitle, icon, style }: FeaturesSectionProps) {
  // Any truthy `style`, even one that sets just a margin, counts as a dark background: both texts
  // turn white and the circle loses its fill. Without it, the texts are `BLACK_21` and the circle
  // is `WHITE_F4`.
  const onDark = style && styles.onDark;
  return (
    <View style={[styles.row, style]}>
      <View style={[styles.circle, !style && styles.light]}>
        <FImage source={{ uri: icon }} width={25} height={25} resizeMode="contain" />
      </View>
      <View style={styles.texts}>
        <FText weight={500} style={[styles.title, onDark]}>
          {title}
        </FText>
        <FText style={[styles.subTitle, onDark]}>{subTitle}</FText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: DP._50,
    height: DP._50,
    marginRight: DP._8,
    borderRadius: DP._25,
  },
  light: { backgroundColor: Color.WHITE_F4 },
  texts: { flex: 1 },
  title: { fontSize: DP._14, color: Color.BLACK_21 },
  subTitle: { marginTop: DP._4, fontSize: DP._12, color: Color.BLACK_21, opacity: 0.7 },
  onDark: { color: Color.WHITE },
});
