import { FlatList, StyleSheet, View } from 'react-native';
import { entriesOf } from '../../utils/records';
import { claimCardSize } from './claimCardSize';
import { CLAIM_CARD_TYPE, ClaimsCard, type ClaimsCardProps } from './ClaimsCard';

/** `type` and `onPress` have no effect here: all cards are large and call the list's `onPress`. */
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
  // Otherwise the list would shrink when the content below it needs room.
  list: { flexGrow: 0, flexShrink: 0 },
  // The card grows with large texts.
  card: { width: claimCardSize.width, minHeight: claimCardSize.height },
  // Padding for the shadows.
  cards: { gap: 8, paddingHorizontal: 16, paddingBottom: 12 },
});
