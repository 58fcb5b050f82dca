/*
 * Draws the levels from the store as a horizontal list that moves card by card. One detail sheet
 * serves all the cards: they share the function that opens it, and the sheet is rendered beside
 * the list. The item layout, the snap distance and the width of an item all use `length`, and
 * scrolling stops between cards if they differ.
 */
import { FlatList, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PartBoundary } from '#/core/components';
import { DP } from '#/core/constants';
import { useAppSelector } from '#/state/store/hooks';
import { USER_LEVEL_CARD_WIDTH } from '../../constants';
import { useLevelDetails } from './useLevelDetails';
import { UserRewardLevelCard } from './UserRewardLevelCard';

/**
 * Used before each card and once after the last, so three cards make a strip of 3 * `length` +
 * `GAP`.
 */
const GAP = DP._10;
/** Width of a card and the gap before it. */
const length = USER_LEVEL_CARD_WIDTH + GAP;

/** The levels side by side, beginning with the guest's current level. */
export function UserRewardLevelCarousel({ style }: { style?: StyleProp<ViewStyle> }) {
  const levels = useAppSelector(({ referAndEarnReducer }) => referAndEarnReducer.levels);
  const { openDetails, detailSheet } = useLevelDetails();
  // The list mounts only when there are levels, because FlatList applies `initialScrollIndex` as
  // it mounts.
  if (!levels?.length) return null;
  // This is -1 if no level is current, and `Math.max` below turns that into the first card. For
  // the third level it is 2, an offset of 2 * `length`.
  const current = levels.findIndex(({ isCurrentLevel }) => isCurrentLevel);
  return (
    <View style={style}>
      <FlatList
        horizontal
        data={levels}
        keyExtractor={({ name }) => name}
        renderItem={({ item, index }) => (
          // `collapsable={false}` makes screen readers on phones read card by card.
          <View collapsable={false} style={styles.item}>
            <PartBoundary of={item}>
              <UserRewardLevelCard
                levelInfo={item}
                levelValue={index + 1}
                onKnowMore={openDetails}
                expandedCardStyle={styles.card}
              />
            </PartBoundary>
          </View>
        )}
        getItemLayout={(_, index) => ({ length, offset: length * index, index })}
        initialScrollIndex={Math.max(current, 0)}
        // Browsers support only `pagingEnabled`; on phones `snapToInterval` replaces it.
        pagingEnabled
        snapToInterval={length}
        disableIntervalMomentum
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.strip}
      />
      {detailSheet}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { paddingRight: GAP },
  item: { width: length, paddingLeft: GAP },
  card: { flexGrow: 1, width: USER_LEVEL_CARD_WIDTH },
});
