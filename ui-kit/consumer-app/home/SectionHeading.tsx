import { type ReactNode } from 'react';
import { StyleSheet, View, type Insets, type StyleProp, type ViewStyle } from 'react-native';
import { FTouchableOpacity } from '../../button/FTouchableOpacity';
import { FText } from '../../text/FText';
import { Color } from '../../theme/color';
import { joinWords, tID, wordsOf } from '../../utils';
import { Glyph } from '../Glyph';

interface SectionHeadingProps {
  title?: string;
  testID?: string;
  style?: StyleProp<ViewStyle>;
  /** Content at the right end of the heading. */
  children?: ReactNode;
}

export function SectionHeading({ title, testID, style, children }: SectionHeadingProps) {
  const words = wordsOf(title);
  return (
    <View style={[styles.row, style]}>
      {words ? (
        <FText weight={500} role="heading" testID={tID(testID)} style={styles.title}>
          {words}
        </FText>
      ) : null}
      {children}
    </View>
  );
}

interface SectionLinkProps {
  text: string;
  /**
   * Title of the section. Screen readers need it, because a page has several links with the same
   * text.
   */
  section?: string;
  onPress?: () => void;
  /** Distance between the text and the arrow. */
  gap?: number;
  fontSize?: number;
  arrowSize?: number;
  /** The test ids end with this text. */
  name?: string;
  hitSlop?: number | Insets;
  style?: StyleProp<ViewStyle>;
}

/** A link that opens the full list of a section. */
export function SectionLink({
  text,
  section,
  onPress,
  gap,
  fontSize = 14,
  arrowSize = 14,
  name,
  hitSlop,
  style,
}: SectionLinkProps) {
  return (
    <FTouchableOpacity
      testID={name && tID(`button-${name}`)}
      accessibilityRole="button"
      accessibilityLabel={joinWords([text.trim(), wordsOf(section)], ': ')}
      hitSlop={hitSlop}
      onPress={onPress}
      style={[styles.link, { gap }, style]}
    >
      <FText testID={name && tID(`label-${name}`)} style={{ fontSize, color: Color.LINK }}>
        {text}
      </FText>
      <Glyph
        name="chevron-right"
        size={arrowSize}
        color={Color.LINK}
        testID={name && `icon-${name}`}
      />
    </FTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    marginHorizontal: 16,
  },
  title: { flexShrink: 1, fontSize: 16 },
  link: { flexDirection: 'row', alignItems: 'center', marginLeft: 'auto' },
});
