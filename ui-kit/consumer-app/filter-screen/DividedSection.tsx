/*
 * Puts a thin line above a filter section and an optional note in front of its content. All other
 * props go to the section unchanged.
 */
import { type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { FText } from '../../text/FText';
import { Color } from '../../theme/color';
import { tID } from '../../utils';
import { FilterSection } from './FilterSection';

interface DividedSectionProps extends ComponentProps<typeof FilterSection> {
  /** Text between the heading and the content. */
  note?: string;
  dividerTestID?: string;
}

/** A section with a separator above it. */
export function DividedSection({ note, dividerTestID, children, ...section }: DividedSectionProps) {
  // The fragment adds no view of its own. The section is therefore a direct child of the caller's
  // container, and the `y` that its `onLayout` reports is relative to that container.
  return (
    <>
      <View testID={tID(dividerTestID)} style={styles.divider} />
      <FilterSection {...section}>
        {note ? <FText style={styles.note}>{note}</FText> : null}
        {children}
      </FilterSection>
    </>
  );
}

const styles = StyleSheet.create({
  divider: { height: 1, backgroundColor: Color.SPANISH_GRAY },
  note: { marginBottom: 20, fontSize: 12, lineHeight: 16, color: Color.BLACK },
});
