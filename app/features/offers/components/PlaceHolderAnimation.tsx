/*
 * Stands in for the offers page with the same title, four cards in rows of two and two banners.
 * The caller decides through `isLoading` when the real page takes its place.
 */
import { Block, FText } from '@tarvilo/ui-kit';
import { type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingBand } from '#/core/components';
import { Color, DP } from '#/core/constants';

interface PlaceHolderAnimationProps extends PropsWithChildren {
  isLoading: boolean;
  title: string;
}

const light = [Color.WHITE, Color.GREY_E6, Color.WHITE] as const;
/**
 * At a width of 360 a card is 360 / 2 - 24 = 156 wide. With left margins of 16, two cards take 344
 * and leave 16 at the right edge.
 */
const cardWidth = DP.match_width / 2 - 24;

/** Shows a placeholder while the offers load, and then the children. */
export function PlaceHolderAnimation({ isLoading, title, children }: PlaceHolderAnimationProps) {
  // The children are not mounted during loading, so they lose their state if `isLoading` becomes
  // true again.
  if (!isLoading) return children;
  return (
    <LoadingBand colors={light} style={styles.page}>
      <FText weight={600} role="heading" aria-level={1} style={styles.title}>
        {title}
      </FText>
      <View style={styles.cards}>
        {[0, 1, 2, 3].map((card) => (
          <Block
            key={card}
            width={cardWidth}
            height={120}
            radius={8}
            color={Color.CATSKILL_WHITE}
            style={styles.card}
          />
        ))}
      </View>
      {[0, 1].map((banner) => (
        <Block
          key={banner}
          height={88}
          radius={12}
          color={Color.CATSKILL_WHITE}
          style={styles.banner}
        />
      ))}
    </LoadingBand>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Color.WHITE },
  title: { margin: DP._16, marginBottom: DP._32, fontSize: DP._20 },
  cards: { flexDirection: 'row', flexWrap: 'wrap' },
  card: { marginBottom: DP._16, marginLeft: DP._16 },
  banner: { marginHorizontal: DP._16, marginBottom: DP._16 },
});
