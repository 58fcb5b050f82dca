import { StyleSheet } from 'react-native';
import { Strings } from '../strings/corporate';
import { Color } from '../theme/color';
import { CardText } from './CardText';

interface DayMarkProps {
  /** Days between departure and arrival. */
  days?: number | null;
  greyedOut?: boolean;
}

/** A small "+1 day(s)" after the time of an arrival on a later day. */
export function DayMark({ days, greyedOut }: DayMarkProps) {
  if (!days) return null;
  return (
    <CardText size={8} color={Color.GREYISH_PURPLE} greyedOut={greyedOut} style={styles.raised}>
      {Strings.plusDay(days)}
    </CardText>
  );
}

const styles = StyleSheet.create({
  raised: { transform: [{ translateY: -4 }] },
});
