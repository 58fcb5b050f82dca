import { type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { tID } from '../../utils';
import { RatingBadge } from './RatingBadge';
import { type ShownHotel } from './readHotel';

type PictureAreaProps = PropsWithChildren<Pick<ShownHotel, 'rating'>>;

export function PictureArea({ rating, children }: PictureAreaProps) {
  return (
    <View testID={tID('container-imageContainer')} style={styles.area}>
      <View style={styles.pictures}>{children}</View>
      {rating ? <RatingBadge rating={rating} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  // The rating overlaps the hotel's details. `zIndex` keeps it in front of the browser's focus ring
  // around the details, so that guests can read it.
  area: { zIndex: 1 },
  pictures: { borderTopLeftRadius: 4, borderTopRightRadius: 4, overflow: 'hidden' },
});
