import { Block, FImage } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { LoadingBand } from '#/core/components';
import { Color, DP, ImageConst } from '#/core/constants';
import { head, headPicture } from './headStyle';

const band = [Color.WHITE, Color.GREY_9, Color.WHITE] as const;

export function ProfileLoader() {
  return (
    <View style={styles.page}>
      <View style={[head, styles.head]}>
        <FImage source={ImageConst.tarvCreditsBanner()} style={headPicture} />
      </View>
      <LoadingBand colors={band} style={styles.blocks}>
        <Block height={DP._150} radius={DP._8} color={Color.WHITE} />
        {[0, 1, 2, 3].map((row) => (
          <Block key={row} height={DP._90} radius={DP._8} color={Color.WHITE} />
        ))}
      </LoadingBand>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Color.BACKGROUND },
  head: { backgroundColor: Color.GREY_C0 },
  blocks: { marginTop: -DP._50, paddingHorizontal: DP._16, gap: DP._16 },
});
