import { StyleSheet, View } from 'react-native';
import { CardText } from '../../corporate/CardText';
import { Pill } from '../../corporate/Pill';
import { Strings } from '../../strings/corporate';
import { Color } from '../../theme/color';

interface TravellerMarksProps {
  /** The company's name for this kind of traveller. */
  label?: string | null;
  greyedOut?: boolean;
  isPrimary?: boolean | null;
}

/** The labels at the right end of a traveller's row. */
export function TravellerMarks({ label, greyedOut, isPrimary }: TravellerMarksProps) {
  if (!label && !isPrimary) return null;
  return (
    <View style={styles.marks}>
      {label ? (
        <CardText color={Color.GREY_PURPLE} greyedOut={greyedOut} numberOfLines={1}>
          {label}
        </CardText>
      ) : null}
      {isPrimary ? (
        <Pill
          text={Strings.primary}
          color={Color.DODGER_BLUE}
          fill={Color.VERY_LIGHT_BLUE}
          style={styles.mark}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  // Leaves room for the name.
  marks: { maxWidth: '50%', alignItems: 'flex-end', gap: 4 },
  mark: { alignSelf: 'flex-end' },
});
