/*
 * Shows travel stories as cards in a row, below a heading that can hold a link to all stories. One
 * section record supplies the title, the link text, the card size and the stories. Presses go back
 * to the caller through two separate callbacks, one for the link and one for a single story.
 */
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Color } from '../../theme/color';
import { entriesOf, wordsOf } from '../../utils';
import { BlogItem, type BlogEntry, type BlogItemProps } from './BlogItem';
import { SectionHeading, SectionLink } from './SectionHeading';

export interface BlogSection {
  title?: string;
  /** Link to all stories. The caller opens it. */
  link?: { name: string; url: string };
  /** Size of the cards: "SMALL" or "MEDIUM"; anything else is large. */
  size?: string;
  data?: BlogEntry[];
}

/**
 * The type of `onTravelBlogPress` comes from the card, so the two stay in step if its arguments
 * change.
 */
interface RenderCarouselProps extends Pick<BlogItemProps, 'onTravelBlogPress'> {
  blogs: BlogSection;
  fnOpenTravelBlogs?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Travel stories in a row that scrolls sideways. */
export function RenderCarousel({
  blogs,
  fnOpenTravelBlogs,
  onTravelBlogPress,
  containerStyle,
}: RenderCarouselProps) {
  // The link needs both a text and a callback. With the name "" or without `fnOpenTravelBlogs` the
  // heading shows only its title.
  const linkName = wordsOf(blogs.link?.name);
  // A picture or a title is enough to keep a story. With the image "" and the title "Two days" the
  // title is checked, and the story stays.
  const stories = entriesOf(blogs.data).filter(({ image, title }) => wordsOf(image || title));
  return (
    <View style={[styles.widget, containerStyle]}>
      <SectionHeading title={blogs.title} style={styles.heading}>
        {linkName && fnOpenTravelBlogs ? (
          <SectionLink
            text={linkName}
            section={blogs.title}
            gap={5}
            onPress={() => fnOpenTravelBlogs()}
          />
        ) : null}
      </SectionHeading>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        bounces={false}
        renderToHardwareTextureAndroid
        contentContainerStyle={styles.stories}
      >
        {stories.map((story, index) => (
          <BlogItem
            key={index}
            data={story}
            cardImageSize={blogs.size}
            onTravelBlogPress={onTravelBlogPress}
          />
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  widget: { flexShrink: 1, backgroundColor: Color.WHITE },
  heading: { marginBottom: 16 },
  stories: { gap: 16, paddingLeft: 16, paddingRight: 32, paddingBottom: 5 },
});
