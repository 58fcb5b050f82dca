/*
 * Builds a block of a detail card from a separator, a heading and padded content. These are
 * siblings in a fragment, so a `gap` on the parent would also push them apart.
 */
import { type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardText } from '../../corporate/CardText';
import { InsetSeparator } from './InsetSeparator';
import { Notch } from './Notch';

/** A part of a detail card with its own heading. */
export const Section = ({ title, children }: PropsWithChildren<{ title: string }>) => (
  <>
    <InsetSeparator />
    <SectionHeading title={title} />
    <View style={styles.content}>{children}</View>
  </>
);

/**
 * Has no horizontal padding, so that the notch touches the edge of the card.
 */
const SectionHeading = ({ title }: { title: string }) => (
  <View style={styles.heading}>
    <Notch />
    <CardText weight={500} size={14} role="heading" numberOfLines={1}>
      {title}
    </CardText>
  </View>
);

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', gap: 12, marginVertical: 12 },
  content: { paddingHorizontal: 16, paddingBottom: 12, gap: 12 },
});
