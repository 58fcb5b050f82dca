/*
 * Provides the frame of a filter section: a heading row with an optional title and an optional
 * extra element, and the content below. The second component is a small link made for that extra
 * element. Neither holds any state.
 */
import { type PropsWithChildren, type ReactElement } from 'react';
import { StyleSheet, View, type StyleProp, type ViewProps, type ViewStyle } from 'react-native';
import { FTouchableOpacity } from '../../button/FTouchableOpacity';
import { type PressHandler } from '../../button/types';
import { FText } from '../../text/FText';
import { Color } from '../../theme/color';
import { tID } from '../../utils';
import { Glyph } from '../Glyph';

interface FilterSectionProps extends PropsWithChildren {
  /**
   * Without a title, the heading row and its bottom margin still remain.
   */
  title?: string;
  /** Content at the right end of the heading. */
  titleLeftComponent?: ReactElement;
  style?: StyleProp<ViewStyle>;
  /**
   * Goes to the outermost view, so the reported position includes the vertical padding of the
   * section.
   */
  onLayout?: ViewProps['onLayout'];
}

export function FilterSection({
  title,
  titleLeftComponent,
  style,
  onLayout,
  children,
}: FilterSectionProps) {
  return (
    <View
      testID={tID('container-filterSection')}
      onLayout={onLayout}
      style={[styles.section, style]}
    >
      <View testID={tID('container-filterSectionHeading')} style={styles.heading}>
        {title ? (
          <FText
            type="bold"
            role="heading"
            testID={tID('label-filterSectionHeading')}
            style={styles.title}
          >
            {title}
          </FText>
        ) : null}
        {titleLeftComponent}
      </View>
      {children}
    </View>
  );
}

interface SectionInfoButtonProps {
  title: string;
  onPress?: PressHandler;
}

/**
 * A text link with an arrow. `hitSlop` extends the touch area by 12 on each side, because the text
 * and the icon are small.
 */
export function SectionInfoButtonInHeader({ title, onPress }: SectionInfoButtonProps) {
  return (
    <FTouchableOpacity
      testID={tID('button-sectionInfo')}
      accessibilityRole="button"
      activeOpacity={0.5}
      hitSlop={12}
      onPress={onPress}
      style={styles.link}
    >
      <FText testID={tID('label-sectionInfo')} style={styles.linkText}>
        {title}
      </FText>
      <Glyph name="arrow-right" size={16} color={Color.DODGER_BLUE} testID="icon-chevron" />
    </FTouchableOpacity>
  );
}

/**
 * `marginLeft: 'auto'` keeps the link at the right end even in a heading without a title.
 * `space-between` alone would put a single child at the left.
 */
const styles = StyleSheet.create({
  section: { paddingVertical: 24 },
  heading: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: 9 },
  title: { color: Color.BLACK },
  link: { flexDirection: 'row', alignItems: 'center', gap: 4, marginLeft: 'auto' },
  linkText: { color: Color.DODGER_BLUE },
});
