/*
 * Lists the loaded reviews at full length and asks for the next page as the guest nears the end.
 * The footer follows the state of that page: it shows loading, or offers another try after a loss,
 * while the loaded rows stay.
 */
import { FlatList, StyleSheet } from 'react-native';
import { ListEnd, PartBoundary } from '#/core/components';
import { DP } from '#/core/constants';
import { GuestsLove } from './GuestsLove';
import { RatingReviewTextItem } from './RatingReviewTextItem';
import { type ReviewsState } from './slice';

interface ReviewListProps {
  state: ReviewsState;
  askForPage: () => void;
}

/**
 * The threshold of 0.5 asks for more when the end is half a list height away. Once hasMoreData is
 * false, both the handler and the footer go, so scrolling to the end sends no further requests.
 * Keys come from uuid, so a review must not be in the list twice.
 */
export const ReviewList = ({ state, askForPage }: ReviewListProps) => (
  <FlatList
    tabIndex={0}
    data={state.reviewsDetail}
    keyExtractor={({ uuid }) => `-${uuid}`}
    renderItem={({ item, index }) => (
      <PartBoundary of={item}>
        <RatingReviewTextItem item={item} index={index} fullWidth showFullReviews />
      </PartBoundary>
    )}
    showsVerticalScrollIndicator={false}
    onEndReached={state.hasMoreData ? askForPage : undefined}
    onEndReachedThreshold={0.5}
    ListHeaderComponent={<GuestsLove keywords={state.reviewKeywords} />}
    ListFooterComponent={
      state.hasMoreData ? (
        <ListEnd
          isLoading={state.nextPage === 'loading'}
          tryAgain={state.nextPage === 'lost' ? askForPage : undefined}
        />
      ) : undefined
    }
    contentContainerStyle={styles.list}
  />
);

const styles = StyleSheet.create({ list: { padding: DP._16 } });
