/*
 * Lays out the frame that the filter sections share: an optional heading, the content and a
 * separator.
 */
import { type PropsWithChildren, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardText } from '../../corporate/CardText';
import { Separator } from '../../separators/Separator';
import { Color } from '../../theme/color';

interface FilterSectionProps extends PropsWithChildren {
  /**
   * Refers to the outer view, which includes the heading. The sheet measures this view, so
   * scrolling to a section brings its title into sight too.
   */
  ref?: Ref<View>;
  /**
   * If it is missing or empty, no heading is rendered, as in the switch sections.
   */
  title?: string;
}

/** A part of a filter sheet: a title, the content, and a line below. */
export const FilterSection = ({ ref, title, children }: FilterSectionProps) => (
  <View ref={ref}>
    <View style={styles.section}>
      {title ? (
        <CardText size={14} color={Color.GREY_PURPLE} role="heading">
          {title}
        </CardText>
      ) : null}
      {children}
    </View>
    <Separator />
  </View>
);

const styles = StyleSheet.create({ section: { paddingVertical: 16, gap: 12 } });
