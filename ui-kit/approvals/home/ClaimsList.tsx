import { FlatList, StyleSheet, View } from 'react-native';
import { entriesOf } from '../../utils/records';
import { claimCardSize } from './claimCardSize';
import { CLAIM_CARD_TYPE, ClaimsCard, type ClaimsCardProps } from './ClaimsCard';

/** Its own type and `onPress` have no effect: cards of a list are large and report to the list. */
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
  // In a column it would give way to what stands below.
  list: { flexGrow: 0, flexShrink: 0 },
  // Grows with large texts.
  card: { width: claimCardSize.width, minHeight: claimCardSize.height },
  // Leaves room for the shadows.
  cards: { gap: 8, paddingHorizontal: 16, paddingBottom: 12 },
});
