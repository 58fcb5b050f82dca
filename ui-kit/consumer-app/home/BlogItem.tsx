/*
 * Draws a story card: a picture with tags over its lower edge, and a title and subtitle below it.
 * The texts are cleaned first, and those that end up empty are not drawn. One size name sets the
 * dimensions of the picture, and the width of the texts follows from it. The card acts as a button
 * only if the caller passes a press handler. Otherwise it is announced as a picture or as text,
 * and the keyboard skips it.
 */
import { StyleSheet, View } from 'react-native';
import { FTouchableOpacity } from '../../button/FTouchableOpacity';
import { FImage } from '../../images/FImage';
import { FText } from '../../text/FText';
import { Color } from '../../theme/color';
import { entriesOf, wordsOf } from '../../utils';
import { pictureName } from './pictureName';

const placeholder = require('../../assets/images/story-placeholder.svg');

export interface BlogEntry {
  /** URL of the picture. */
  image: string;
  url: string;
  title?: string;
  subTitle?: string;
  tags?: string[];
}

export interface BlogItemProps {
  data: BlogEntry;
  cardImageSize?: string;
  /**
   * Receives the title as it stands in the data, not the cleaned text that the card shows.
   */
  onTravelBlogPress?: (story: Pick<BlogEntry, 'url' | 'title'>) => void;
}

export function BlogItem({ data, cardImageSize, onTravelBlogPress }: BlogItemProps) {
  const { image, url } = data;
  const [title, subTitle] = [wordsOf(data.title), wordsOf(data.subTitle)];
  // Cleaning comes before the filter, so a tag that is empty only after cleaning leaves no
  // coloured box on the picture.
  const tags = entriesOf(data.tags).map(wordsOf).filter(Boolean);
  // Without a title and subtitle, a screen reader would have nothing to read, so the card gets a
  // label made from its URL. With texts the label stays `undefined`, and the texts themselves are
  // read.
  const isPicture = !title && !subTitle;
  const titleSize = getTitleSize(cardImageSize);

  return (
    <FTouchableOpacity
      accessibilityRole={onTravelBlogPress ? 'button' : isPicture ? 'image' : 'text'}
      accessibilityLabel={isPicture ? pictureName('Story', url) : undefined}
      focusable={!!onTravelBlogPress}
      onPress={() => onTravelBlogPress?.({ url, title: data.title })}
    >
      <View>
        <FImage
          source={{ uri: wordsOf(image) }}
          defaultSource={placeholder}
          style={[styles.picture, getContainerSize(cardImageSize)]}
        />
        <View style={styles.tags}>
          {tags.map((tag, index) => (
            <FText key={index} numberOfLines={1} style={styles.tag}>
              {tag}
            </FText>
          ))}
        </View>
      </View>
      {title ? (
        <FText weight={500} style={[styles.title, titleSize]}>
          {title}
        </FText>
      ) : null}
      {subTitle ? <FText style={[styles.subTitle, titleSize]}>{subTitle}</FText> : null}
    </FTouchableOpacity>
  );
}

/**
 * 'SMALL' gives a square of 104 by 104, and 'MEDIUM' gives 144 by 132. Any other value, also a
 * missing one, falls through to 236 by 132.
 */
function getContainerSize(size?: string) {
  if (size === 'SMALL') return { width: 104, height: 104 };
  return { width: size === 'MEDIUM' ? 144 : 236, height: 132 };
}

/** The texts are as wide as the picture, so that long texts wrap below it. */
const getTitleSize = (size?: string) => ({ width: getContainerSize(size).width });

const styles = StyleSheet.create({
  picture: { borderRadius: 12 },
  tags: {
    position: 'absolute',
    right: 8,
    bottom: 8,
    left: 8,
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 8,
  },
  tag: {
    maxWidth: '100%',
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderRadius: 4,
    overflow: 'hidden',
    fontSize: 12,
    color: Color.WHITE,
    backgroundColor: Color.BLACK_PEARL,
  },
  title: { marginTop: 16, fontSize: 14, lineHeight: 19 },
  subTitle: { marginTop: 4, fontSize: 14, color: Color.GREY_AF },
});
