import { type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { tID } from '../../utils';
import { type HotelSearchResult } from '../types';
import { RatingBadge } from './RatingBadge';

type PictureAreaProps = PropsWithChildren<Pick<HotelSearchResult, 'rating'>>;

export function PictureArea({ rating, children }: PictureAreaProps) {
  return (
    <View testID={tID('container-imageContainer')}>
      <View style={styles.pictures}>{children}</View>
      {rating ? <RatingBadge rating={rating} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  pictures: { borderTopLeftRadius: 4, borderTopRightRadius: 4, overflow: 'hidden' },
});
