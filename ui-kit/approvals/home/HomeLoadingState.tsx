/*
 * Draws two shimmering card shapes, the updates heading with its real texts, and one message card
 * made of four bars. The card shapes take their size from `claimCardSize`, so a change there also
 * changes the placeholders.
 */
import { StyleSheet, View } from 'react-native';
import { cardFrame } from '../../corporate/cardFrame';
import { TitleRow } from '../../corporate/TitleRow';
import { Block, Shimmer } from '../../feedback/Shimmer';
import { Strings } from '../../strings/corporate';
import { Specs } from '../../text/fonts';
import { Color } from '../../theme/color';
import { claimCardSize } from './claimCardSize';

/**
 * Shared by the cards and the message, so that their shimmers have the same colours and timing.
 */
const sweep = {
  colors: [Color.VERY_LIGHT_PINK_2, Color.WHITE, Color.VERY_LIGHT_PINK_2],
  duration: 1000,
  delay: 100,
} as const;

/**
 * Spread before the other props, so a bar can override it. The last bar does: its height is 10
 * instead of 12, and its `style` replaces this one entirely, so it has no bottom margin.
 */
const bar = { height: 12, color: Color.VERY_LIGHT_PINK_2, style: { marginBottom: 10 } };

/** Placeholders for the claims and updates on the home screen, while they load. */
export function HomeLoadingState() {
  return (
    <>
      <View style={styles.cards}>
        {[1, 2].map((card) => (
          <Shimmer key={card} {...sweep}>
            <Block {...claimCardSize} radius={12} color={Color.VERY_LIGHT_PINK_2} />
          </Shimmer>
        ))}
      </View>
      <TitleRow
        title={Strings.updates}
        titleStyle={styles.title}
        end={Strings.seeMore}
        endStyle={styles.end}
        style={styles.header}
      />
      <Shimmer {...sweep} style={styles.message}>
        <Block {...bar} width="35%" />
        <Block {...bar} width="97%" />
        <Block {...bar} width="95%" />
        <Block {...bar} width="30%" height={10} style={styles.date} />
      </Shimmer>
    </>
  );
}

/**
 * Two cards, the gap and the side margins must fit in one row. For a `match_width` of 360, each
 * card is 158.4 wide, and 2 * 158.4 + 8 + 2 * 16 = 356.8.
 */
const styles = StyleSheet.create({
  cards: { flexDirection: 'row', gap: 8, marginTop: 34, marginHorizontal: 16 },
  header: { marginTop: 24, marginHorizontal: 16 },
  title: { fontSize: 16, lineHeight: 22 },
  end: { ...Specs.medium, color: Color.DODGER_BLUE },
  message: { ...cardFrame, borderWidth: 1, marginTop: 8, marginHorizontal: 16, padding: 16 },
  date: { marginTop: 4 },
});
