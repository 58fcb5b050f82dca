import { FlatList, StyleSheet, View } from 'react-native';
import { entriesOf } from '../../utils/records';
import { claimCardSize } from './claimCardSize';
import { CLAIM_CARD_TYPE, ClaimsCard, type ClaimsCardProps } from './ClaimsCard';

/**
 * The list ignores the `type` and the `onPress` of a card. All cards are large, and a press calls
 * the `onPress` of the list.
 */
type ClaimCardItem = ClaimsCardProps & { id: string };

interface ClaimsListProps {
  cardData: ClaimCardItem[];
  onPress(card: ClaimCardItem): void;
}

export function ClaimsList({ cardData, onPress }: ClaimsListProps) {
  return (
    <FlatList
      horizontal
      showsHorizontalScrollIndicator={false}
      data={entriesOf(cardData)}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => (
        <View style={styles.card}>
          <ClaimsCard {...item} type={CLAIM_CARD_TYPE.LARGE} onPress={() => onPress(item)} />
        </View>
      )}
      style={styles.list}
      contentContainerStyle={styles.cards}
    />
  );
}

const styles = StyleSheet.create({
  // The list must not shrink when the content below it needs room, otherwise its cards would be cut
  // off.
  list: { flexGrow: 0, flexShrink: 0 },
  // `minHeight` lets the card grow if the user has chosen large texts.
  card: { width: claimCardSize.width, minHeight: claimCardSize.height },
  // The padding leaves room for the cards' shadows.
  cards: { gap: 8, paddingHorizontal: 16, paddingBottom: 12 },
});
