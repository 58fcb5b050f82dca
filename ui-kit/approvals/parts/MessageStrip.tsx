import { StyleSheet, View } from 'react-native';
import { CardText } from '../../corporate/CardText';
import { Info } from '../../icons/status';
import { Color } from '../../theme/color';
import { type ActionMessage } from '../types';

interface MessageStripProps {
  msg: ActionMessage;
  iconColor: string;
}

/** A notice above the buttons of a request. */
export function MessageStrip({ msg, iconColor }: MessageStripProps) {
  return (
    <View style={[styles.strip, msg.type !== 'INFO' && styles.error]}>
      <Info width={16} height={16} stroke={iconColor} />
      <CardText style={styles.text}>{msg.value}</CardText>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    gap: 8,
    paddingVertical: 12,
    paddingHorizontal: 16,
    backgroundColor: Color.ICE_BLUE,
  },
  error: { backgroundColor: Color.PASTEL_RED_10 },
  text: { flex: 1 },
});
