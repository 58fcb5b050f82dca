import { FlatList, StyleSheet, View } from 'react-native';
import { LoadingSpinner, PartBoundary } from '#/core/components';
import { DP } from '#/core/constants';
import { GuestsLove } from './GuestsLove';
import { RatingReviewTextItem } from './RatingReviewTextItem';
import { type ReviewsState } from './slice';

interface ReviewListProps {
  state: ReviewsState;
  onEndReached: () => void;
}

export const ReviewList = ({ state, onEndReached }: ReviewListProps) => (
  <FlatList
    data={state.reviewsDetail}
    keyExtractor={({ uuid }) => `-${uuid}`}
    renderItem={({ item, index }) => (
      <PartBoundary of={item}>
        <RatingReviewTextItem item={item} index={index} fullWidth showFullReviews />
      </PartBoundary>
    )}
    showsVerticalScrollIndicator={false}
    onEndReached={state.hasMoreData ? onEndReached : undefined}
    onEndReachedThreshold={0.5}
    ListHeaderComponent={<GuestsLove keywords={state.reviewKeywords} />}
    ListFooterComponent={state.hasMoreData ? <Waiting /> : undefined}
    contentContainerStyle={styles.list}
  />
);

const Waiting = () => (
  <View style={styles.waiting}>
    <LoadingSpinner />
  </View>
);

const styles = StyleSheet.create({
  list: { padding: DP._16 },
  waiting: { height: DP._50, justifyContent: 'center' },
});
