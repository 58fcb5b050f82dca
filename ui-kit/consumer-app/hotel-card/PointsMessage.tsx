/*
 * Shows a message about points beside a coin picture; the card renders it only if the message is
 * not empty.
 */
import { StyleSheet, View } from 'react-native';
import { FImage } from '../../images/FImage';
import { FText } from '../../text/FText';
import { Color } from '../../theme/color';
import { tID } from '../../utils';

const coin = require('../../assets/images/tarv-credits.svg');

export function PointsMessage({ pointsMsg }: { pointsMsg: string }) {
  return (
    <View testID={tID('container-pointsMsg')} style={styles.row}>
      <FImage source={coin} style={styles.coin} testID={tID('icon-tarvCredits')} />
      <FText testID={tID('label-pointsMsg')} style={styles.text}>
        {pointsMsg}
      </FText>
    </View>
  );
}

/**
 * The automatic left margin pushes the row to the right edge, even when no persuasion line stands
 * to its left.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    marginTop: 6,
    marginLeft: 'auto',
  },
  coin: { width: 14, height: 14 },
  text: { fontSize: 12, lineHeight: 14, color: Color.HAZEL },
});
