/*
 * Lists the steps under a heading, each with a title, a text and a picture. HowItWorks shows this
 * list in its bottom sheet and passes a style, which comes last and so overrides the shared box.
 */
import { FImage, FText, Separator } from '@tarvilo/ui-kit';
import { Fragment } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Color, DP } from '#/core/constants';
import { type StepsData } from '../../types';
import { box } from './boxStyle';

interface StepsToFollowProps {
  data?: StepsData;
  style?: StyleProp<ViewStyle>;
}

/** Explains how inviting friends works, step by step. */
export function StepsToFollow({ data, style }: StepsToFollowProps) {
  // The separator comes before each step except the first, so three steps get two separators. The
  // Fragment adds no view, so the gap of the box applies on both sides of a separator.
  return (
    <View style={[box, styles.steps, style]}>
      <FText role="heading" weight={700} style={styles.heading}>
        {data?.title}
      </FText>
      {data?.details.map(({ title, subTitle, image }, index) => (
        <Fragment key={index}>
          {index > 0 && <Separator />}
          <View style={styles.row}>
            <View style={styles.texts}>
              <FText weight={700}>{title}</FText>
              <FText style={styles.small}>{subTitle}</FText>
            </View>
            <View style={styles.picture}>
              <FImage source={{ uri: image }} width={DP._35} height={DP._35} />
            </View>
          </View>
        </Fragment>
      ))}
    </View>
  );
}

/**
 * The flex values give the texts four fifths of the row and the picture one fifth.
 */
const styles = StyleSheet.create({
  steps: { gap: DP._12 },
  heading: { fontSize: DP._16 },
  row: { flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 4, gap: DP._4 },
  picture: { flex: 1, alignItems: 'center' },
  small: { fontSize: DP._12, color: Color.GREY_75 },
});
