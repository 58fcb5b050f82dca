/*
 * Lists the property's videos from the store and hands each one the same failure callback.
 */
import { FlatList, StyleSheet } from 'react-native';
import { DP } from '#/core/constants';
import { selectVideoReviews } from '#/state/property/selectors';
import { useAppSelector } from '#/state/store/hooks';
import { VideoReviewList } from './VideoReviewList';

/** Each video is a web page, so only the visible ones are mounted. */
export function VideoList({ onFailure }: { onFailure: () => void }) {
  const videos = useAppSelector(selectVideoReviews)?.videos;
  // Two videos are drawn at first. A window size of 3 keeps the visible part and about one list
  // height above and below it, so a video scrolled further away is unmounted and loads again on
  // return.
  return (
    <FlatList
      tabIndex={0}
      data={videos}
      keyExtractor={({ uuid }) => `-${uuid}`}
      renderItem={({ item }) => <VideoReviewList videoReviews={item} onFailure={onFailure} />}
      showsVerticalScrollIndicator={false}
      initialNumToRender={2}
      windowSize={3}
      contentContainerStyle={styles.list}
    />
  );
}

const styles = StyleSheet.create({ list: { gap: DP._24, padding: DP._16 } });
