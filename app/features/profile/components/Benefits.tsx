import { FImage, FText } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { DP, ImageConst } from '#/core/constants';

export function Benefits({ benefits = [] }: { benefits?: string[] }) {
  return benefits.map((benefit) => (
    <View key={benefit} style={styles.row}>
      <FImage source={ImageConst.checkCircle()} width={DP._16} height={DP._16} />
      <FText numberOfLines={2} style={styles.text}>
        {benefit}
      </FText>
    </View>
  ));
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: DP._8 },
  text: { flexShrink: 1, fontSize: DP._12 },
});
