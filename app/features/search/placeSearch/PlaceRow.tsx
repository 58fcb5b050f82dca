/*
 * Draws one pressable row: an icon, up to two lines of text, a note at the end and a line below.
 * The texts are optional, and an empty one takes no space. The callers decide what a press does.
 */
import { FText, FTouchableOpacity, Glyph, type GlyphName } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { Color, DP, Utils } from '#/core/constants';

interface PlaceRowProps {
  icon: GlyphName;
  iconColor?: string;
  title?: string;
  subtitle?: string;
  /** Text at the end of the row. */
  note?: string;
  onPress: () => void;
  /**
   * The id of the icon is used as it is, while the others go through Utils.tID.
   */
  testIDs: { row: string; icon?: string; title?: string; subtitle?: string; note?: string };
}

/** A place to choose. */
export function PlaceRow({
  icon,
  iconColor = Color.GREY_75,
  title,
  subtitle,
  note,
  onPress,
  testIDs,
}: PlaceRowProps) {
  // The label joins the texts that exist, for example "Suryanagar, 128 hotels". It also keeps the
  // full title when numberOfLines cuts off the visible one.
  return (
    <FTouchableOpacity
      testID={Utils.tID(testIDs.row)}
      accessibilityRole="button"
      accessibilityLabel={[title, subtitle, note].filter(Boolean).join(', ')}
      activeOpacity={0.5}
      onPress={onPress}
      style={styles.row}
    >
      <Glyph name={icon} size={DP._20} color={iconColor} testID={testIDs.icon} />
      <View style={styles.texts}>
        {!!title && (
          <FText numberOfLines={1} testID={Utils.tID(testIDs.title)} style={styles.title}>
            {title}
          </FText>
        )}
        {!!subtitle && (
          <FText numberOfLines={1} testID={Utils.tID(testIDs.subtitle)} style={styles.small}>
            {subtitle}
          </FText>
        )}
      </View>
      {!!note && (
        <FText testID={Utils.tID(testIDs.note)} style={styles.small}>
          {note}
        </FText>
      )}
      <View style={styles.line} />
    </FTouchableOpacity>
  );
}

/**
 * The line starts where the texts start: 14 of padding, 20 for the icon and a gap of 14 make 48.
 * If one of these changes, `left` has to change too. The texts take all free width, which pushes
 * the note to the end of the row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DP._14,
    minHeight: DP._50,
    paddingLeft: DP._14,
    paddingRight: DP._16,
  },
  texts: { flex: 1, gap: DP._2 },
  title: { fontSize: DP._14, color: Color.BLACK_17 },
  small: { fontSize: DP._12, color: Color.GREY_75 },
  line: {
    position: 'absolute',
    left: DP._48,
    right: 0,
    bottom: 0,
    height: DP._1,
    backgroundColor: Color.GREY_E8,
  },
});
