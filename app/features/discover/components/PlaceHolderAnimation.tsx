import { Block, FText } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { LoadingBand } from '#/core/components';
import { Color, DP, Strings } from '#/core/constants';

const fill = Color.CATSKILL_WHITE;

/** A placeholder for the stories, shown while they load. */
export const PlaceHolderAnimation = () => (
  <LoadingBand style={styles.page}>
    <FText role="heading" aria-level={1} style={styles.heading}>
      {Strings.DISCOVER.HEADER}
    </FText>
    <Title />
    <Cards width={236} gap={16} />
    <Title />
    <Tags />
    <Title />
    <Tags />
    <Title />
    <Cards width={150} titleWidth={100} gap={8} />
  </LoadingBand>
);

const Title = ({ width = 236 }: { width?: number }) => (
  <Block width={width} height={17} color={fill} style={styles.block} />
);

interface CardsProps {
  width: number;
  titleWidth?: number;
  gap: number;
}

const Cards = ({ width, titleWidth = width, gap }: CardsProps) => (
  <View style={[styles.cards, { gap, marginBottom: gap }]}>
    {[0, 1, 2].map((card) => (
      <View key={card}>
        <Block width={width} height={132} radius={8} color={fill} style={styles.block} />
        <Title width={titleWidth} />
        <Title width={98} />
      </View>
    ))}
  </View>
);

const Tags = () => (
  <View style={styles.tags}>
    {[0, 1, 2, 3, 4].map((tag) => (
      <Block key={tag} width={98} height={30} radius={14} color={fill} style={styles.block} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: DP._16, overflow: 'hidden', backgroundColor: Color.WHITE },
  heading: { paddingVertical: DP._16, fontSize: DP._20, color: Color.BLACK_PEARL },
  block: { marginTop: DP._16 },
  cards: { flexDirection: 'row' },
  tags: { flexDirection: 'row', flexWrap: 'wrap', columnGap: DP._8, marginBottom: DP._8 },
});
