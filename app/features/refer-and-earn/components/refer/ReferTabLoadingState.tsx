/*
 * Draws placeholder blocks while content loads: a strip with one card and part of a second, then
 * two white boxes with bars. It takes no props and keeps no state.
 */
import { Block } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { LoadingBand } from '#/core/components';
import { Color, DP } from '#/core/constants';

/**
 * Read once when the module loads, so a later change of the window size does not reach the blocks.
 */
const width = DP.match_width;
/**
 * At a width of 400 the first card takes 320. The second block gets the other 80 less DP._25,
 * which covers the left padding of DP._15 and the gap of DP._10.
 */
const cardWidth = width * 0.8;

export function ReferTabLoadingState() {
  return (
    <LoadingBand style={styles.page}>
      <View style={styles.strip}>
        <Block width={cardWidth} height={DP._130} radius={DP._4} />
        <Block width={width - cardWidth - DP._25} height={DP._130} radius={DP._4} />
      </View>
      <View style={styles.box}>
        {[0, 1, 2, 3].map((pair) => (
          <View key={pair} style={styles.pair}>
            <Block width={width * 0.27} height={DP._20} />
            <Block width={width * 0.54} height={DP._20} />
          </View>
        ))}
      </View>
      <View style={styles.box}>
        <Block width={width * 0.27} height={DP._20} />
        <Block width={width * 0.75} height={DP._40} />
      </View>
    </LoadingBand>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, gap: DP._10, overflow: 'hidden', backgroundColor: Color.BACKGROUND },
  strip: {
    height: DP._160,
    flexDirection: 'row',
    alignItems: 'center',
    gap: DP._10,
    paddingLeft: DP._15,
    backgroundColor: Color.WHITE,
  },
  box: {
    gap: DP._16,
    marginHorizontal: DP._10,
    padding: DP._16,
    borderRadius: DP._5,
    backgroundColor: Color.WHITE,
  },
  pair: { gap: DP._8 },
});
