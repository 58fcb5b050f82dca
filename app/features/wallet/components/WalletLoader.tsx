import { Block, Shimmer } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { Color, DP } from '#/core/constants';
import { cardPlace } from './cardPlace';
import { WalletBand } from './WalletBand';

export function WalletLoader() {
  return (
    <View style={styles.page}>
      <WalletBand />
      <Shimmer bandWidth={DP._120} duration={700} delay={10}>
        <Block height={cardPlace.height} radius={DP._8} style={styles.card} />
        {[0, 1, 2, 3].map((row) => (
          <Block key={row} height={DP._90} radius={DP._8} style={styles.row} />
        ))}
      </Shimmer>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Color.BACKGROUND },
  card: { marginTop: -DP._68, marginHorizontal: DP._16 },
  row: { margin: DP._16 },
});
