import { FText } from '@tarvilo/ui-kit';
import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaWrapper } from '#/core/components';
import { Color, DP, Strings } from '#/core/constants';
import { useAppDispatch, useAppSelector } from '#/state/store/hooks';
import { ImageCards } from './components/ImageCards';
import { PlaceHolderAnimation } from './components/PlaceHolderAnimation';
import { StoryLinks } from './components/StoryLinks';
import { getDiscoveryData } from './slice';
import { type DiscoverDetails } from './types';

/** The page of travel stories. */
export default function DiscoverScreen() {
  const dispatch = useAppDispatch();
  const { data, isLoading } = useAppSelector(({ discoverReducer }) => discoverReducer);
  useEffect(() => {
    dispatch(getDiscoveryData());
  }, [dispatch]);

  return (
    <SafeAreaWrapper disableBottom>
      {isLoading || !data ? <PlaceHolderAnimation /> : <Stories {...data} />}
    </SafeAreaWrapper>
  );
}

function Stories({ carouselBlogs, carouselWidget1 }: DiscoverDetails) {
  return (
    <ScrollView style={styles.page}>
      <FText type="bold" weight={500} role="heading" aria-level={1} style={styles.title}>
        {Strings.DISCOVER.HEADER}
      </FText>
      <ImageCards blogs={carouselBlogs} areStories />
      <StoryLinks details={carouselBlogs.details} />
      <ImageCards blogs={withoutTags(carouselWidget1)} />
    </ScrollView>
  );
}

const withoutTags = (stories: DiscoverDetails['carouselWidget1']) => ({
  ...stories,
  data: stories.data.map((story) => ({ ...story, tags: [] })),
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Color.WHITE },
  title: { padding: DP._16, fontSize: DP._24, backgroundColor: Color.WHITE },
});
