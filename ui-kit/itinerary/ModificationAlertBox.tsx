import { type ReactElement } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { CardText } from '../corporate/CardText';
import { Info } from '../icons/status';
import { Color } from '../theme/color';

interface ModificationAlertBoxProps {
  msg?: string | null;
  icon?: ReactElement;
  style?: StyleProp<ViewStyle>;
}

/** A notice above the card that it belongs to. */
export function ModificationAlertBox({ msg, icon, style }: ModificationAlertBoxProps) {
  return (
    <View style={[styles.strip, style]}>
      {icon ?? <Info width={12} height={12} stroke={Color.TWILIGHT_BLUE} style={styles.icon} />}
      <CardText weight={400} greyedOut={false} color={Color.TWILIGHT_BLUE} style={styles.text}>
        {msg}
      </CardText>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    gap: 8,
    padding: 12,
    marginBottom: 12,
    borderRadius: 12,
    backgroundColor: `${Color.DODGER_BLUE}1a`,
  },
  icon: { marginTop: 2 },
  text: { flex: 1 },
});
