import { FText } from '@tarvilo/ui-kit';
import { useCallback, useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Color, DP, ERROR_CONSTANTS, Strings } from '#/core/constants';
import { CustomError, SafeAreaWrapper } from '#/core/components';
import { useAppDispatch, useAppSelector } from '#/state/store/hooks';
import { Chip } from './components/Chip';
import { ImageCards } from './components/ImageCards';
import { PlaceHolderAnimation } from './components/PlaceHolderAnimation';
import { getDiscoveryData } from './slice';
import { type DiscoverDetails, TagsOption } from './types';

/** Travel stories. */
export default function DiscoverScreen() {
  const dispatch = useAppDispatch();
  const { data, isLoading } = useAppSelector(({ discoverReducer }) => discoverReducer);
  const load = useCallback(() => dispatch(getDiscoveryData()), [dispatch]);
  useEffect(() => {
    load();
  }, [load]);

  return (
    <SafeAreaWrapper disableBottom>
      {isLoading ? <PlaceHolderAnimation /> : <Stories data={data} load={load} />}
    </SafeAreaWrapper>
  );
}

const noStories = {
  errorTitle: ERROR_CONSTANTS.SOMETHING_WENT_WRONG,
  errorMessage: ERROR_CONSTANTS.TRY_AGAIN,
  buttonText: ERROR_CONSTANTS.BTN_TRY_AGAIN,
};

interface StoriesProps {
  data: DiscoverDetails | null;
  load: () => void;
}

function Stories({ data, load }: StoriesProps) {
  const heading = (
    <FText type="bold" weight={500} role="heading" style={styles.title}>
      {Strings.DISCOVER.HEADER}
    </FText>
  );
  if (!data?.carouselBlogs) {
    return (
      <>
        {heading}
        <CustomError error={noStories} onPressButton={load} />
      </>
    );
  }
  const { carouselBlogs, carouselWidget1 } = data;
  return (
    <ScrollView style={styles.page}>
      {heading}
      <ImageCards type={TagsOption.WITH_TAGS} blogs={carouselBlogs} />
      <Chip details={carouselBlogs.details} />
      <ImageCards type={TagsOption.WITHOUT_TAGS} blogs={withoutTags(carouselWidget1)} />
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
