import { ConsumerComps } from '@tarvilo/ui-kit';
import { StyleSheet } from 'react-native';
import { DiscoverChipPressed, DiscoverTravelBlogPressed } from '#/core/analytics';
import { Color } from '#/core/constants';
import { NavigationService, SCREENS } from '#/core/navigation';
import { type DiscoverDetails } from '../types';

interface ImageCardsProps {
  blogs: DiscoverDetails['carouselWidget1'];
  /**
   * True if the cards are stories. A story opens its own page, and any other card opens its link.
   */
  areStories?: boolean;
}

export function ImageCards({ blogs, areStories }: ImageCardsProps) {
  function openStory({ url, title }: Pick<ConsumerComps.BlogEntry, 'url' | 'title'>) {
    DiscoverChipPressed({ label: url, action: 'Blog Tag Clicked' });
    if (areStories) NavigationService.navigate(SCREENS.WEB_VIEW, { url, title });
    else NavigationService.navigateUsingDeeplink(url);
  }

  function openAllStories() {
    const { url, name } = blogs.link;
    DiscoverTravelBlogPressed({ action: 'Travel Blog Link Clicked' });
    NavigationService.navigate(SCREENS.WEB_VIEW, { url, title: name });
  }

  return (
    <ConsumerComps.RenderCarousel
      blogs={blogs}
      onTravelBlogPress={openStory}
      fnOpenTravelBlogs={openAllStories}
      containerStyle={styles.cards}
    />
  );
}

const styles = StyleSheet.create({ cards: { flexGrow: 1, backgroundColor: Color.WHITE } });
