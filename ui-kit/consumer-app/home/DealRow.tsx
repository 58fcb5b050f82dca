import { StyleSheet, useWindowDimensions } from 'react-native';
import { FTouchableOpacity } from '../../button/FTouchableOpacity';
import { AppSourceAndTag } from '../../enums/published';
import { FImage } from '../../images/FImage';
import { tID, wordsOf } from '../../utils';
import { pictureName } from './pictureName';

const placeholder = require('../../assets/images/deal-placeholder.svg');

export interface DealCard {
  id?: string;
  /** URL of the picture. */
  img?: string;
  /** The caller opens this URL when the guest presses the deal. */
  url: string;
}

interface DealRowProps {
  data: DealCard;
  source?: string;
  /** "heroDeals" makes the card as wide as the page. */
  tag?: string;
  navigate: (deal: DealCard) => void;
  /** Position of the deal in the list. The number is also the test id. */
  index: number;
}

/**
 * The picture of a deal. It has a fixed size, because a row that grows while its pictures load
 * would move the content below.
 */
export function DealRow({
  data,
  source = AppSourceAndTag.HOME,
  tag,
  navigate,
  index,
}: DealRowProps) {
  const { width: window } = useWindowDimensions();
  const picture = wordsOf(data.img);
  const isHero = tag === AppSourceAndTag.HERO_DEALS;
  // On the offer page two cards fill a row. On other pages the cards are narrower, so that the
  // guest also sees the start of the third card.
  const half = (window - (source === AppSourceAndTag.OFFER ? 32 : 64)) / 2;

  return (
    <FTouchableOpacity
      testID={tID(String(index))}
      accessibilityRole="button"
      accessibilityLabel={pictureName('Deal', data.url)}
      onPress={() => navigate(data)}
    >
      <FImage
        source={picture ? { uri: picture } : placeholder}
        defaultSource={placeholder}
        resizeMode="contain"
        style={isHero ? [styles.hero, { width: window - 32 }] : [styles.card, { width: half }]}
      />
    </FTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: { aspectRatio: 4 / 3 },
  hero: { aspectRatio: 2 },
});
