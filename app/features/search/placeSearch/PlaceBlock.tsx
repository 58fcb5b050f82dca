import { FText } from '@tarvilo/ui-kit';
import { type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Color, DP, Utils } from '#/core/constants';

interface PlaceBlockProps extends PropsWithChildren {
  heading: string;
  /** The last part of the test ids of the block and its heading. */
  name: string;
}

/** A heading with rows below it. */
export function PlaceBlock({ heading, name, children }: PlaceBlockProps) {
  return (
    <View testID={Utils.tID(`container-${name}`)} style={styles.block}>
      <FText
        role="heading"
        type="medium"
        testID={Utils.tID(`label-${name}`)}
        style={styles.heading}
      >
        {heading}
      </FText>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  // Covers the line below the previous row.
  block: { marginTop: -DP._1, backgroundColor: Color.GREY_F8 },
  heading: {
    paddingHorizontal: DP._16,
    paddingTop: DP._20,
    paddingBottom: DP._8,
    fontSize: DP._12,
    color: Color.GREY_75,
  },
});
