import { StyleSheet, View } from 'react-native';
import { CardText } from '../../corporate/CardText';
import { Color } from '../../theme/color';
import { TravellerMarks } from './TravellerMarks';

interface TravellerRowProps {
  name?: string | null;
  /** Text below the name: the ticket, the seat or the address. */
  detail?: string | null;
  label?: string | null;
  isPrimary?: boolean | null;
  /** True to grey out the name and the label. Most greyed-out cards leave them readable. */
  greyedOut?: boolean;
}

export function TravellerRow({
  name,
  detail,
  label,
  isPrimary,
  greyedOut = false,
}: TravellerRowProps) {
  return (
    <View style={styles.row}>
      <View style={styles.names}>
        {name ? (
          <CardText size={14} greyedOut={greyedOut} numberOfLines={2}>
            {name}
          </CardText>
        ) : null}
        {detail ? <CardText color={Color.GREY_PURPLE}>{detail}</CardText> : null}
      </View>
      <TravellerMarks label={label} greyedOut={greyedOut} isPrimary={isPrimary} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  names: { flexShrink: 1, gap: 2 },
});
