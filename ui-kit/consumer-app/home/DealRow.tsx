import { StyleSheet, useWindowDimensions } from 'react-native';
import { FTouchableOpacity } from '../../button/FTouchableOpacity';
import { AppSourceAndTag } from '../../enums/published';
import { FImage } from '../../images/FImage';
import { tID, wordsOf } from '../../utils';
import { pictureName } from './pictureName';

const placeholder = require('../../assets/images/deal-placeholder.svg');

export interface DealCard {
  id?: string;
  /** The address of its picture. */
  img?: string;
  /** Where it leads; the caller follows it. */
  url: string;
}

interface DealRowProps {
  data: DealCard;
  source?: string;
  /** "heroDeals" for a card as wide as the page. */
  tag?: string;
  navigate: (deal: DealCard) => void;
  /** Is the test id. */
  index: number;
}

/**
 * A deal is a picture. It fits into a place that is kept from the start, since a row that grows with
 * its pictures would push away what stands below it.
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
  // Two cards leave the start of a third one in sight, or fill a grid.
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
