import { type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardText } from '../../corporate/CardText';
import { ChevronRight, Reschedule } from '../../icons/arrows';
import { Strings } from '../../strings/corporate';
import { Color } from '../../theme/color';
import { type StatusObject } from '../../utils/status';
import { SoldOutTag } from '../SoldOutTag';
import { TripStatus } from '../TripStatus';
import { type ItineraryCardProps } from '../types';

interface HeaderEnd {
  status?: StatusObject | null;
  isSoldOut?: boolean | null;
  text?: string | null;
  /** Colour of the chevron. If undefined, there is no chevron. */
  chevron?: string;
}

interface LegHeaderProps extends HeaderEnd {
  date: ReactNode;
  isProcessing?: boolean;
  processingGreyedOut?: boolean;
}

/** The date of a leg and, at the right end, its most important information. */
export function LegHeader({ date, isProcessing, processingGreyedOut, ...end }: LegHeaderProps) {
  return (
    <View style={styles.row}>
      {date}
      {isProcessing ? (
        <View style={styles.processing}>
          <Reschedule width={14} height={14} stroke={Color.GREY_PURPLE} />
          <CardText color={Color.GREY_PURPLE} greyedOut={processingGreyedOut}>
            {Strings.processing}
          </CardText>
        </View>
      ) : null}
      <End {...end} />
    </View>
  );
}

function End({ status, isSoldOut, text, chevron }: HeaderEnd) {
  if (status) return <TripStatus statusObj={status} />;
  if (isSoldOut) return <SoldOutTag />;
  if (text) {
    return (
      <CardText type="medium" color={Color.TWILIGHT_BLUE} style={styles.text}>
        {text}
      </CardText>
    );
  }
  return chevron ? <ChevronRight width={18} height={18} stroke={chevron} /> : null;
}

/** Returns the colour of the chevron on a leg's card, or undefined if the chevron is hidden. */
export function chevronOf(
  { hideChevron, reduceOpacity }: ItineraryCardProps<unknown>,
  color: string = Color.DARK,
) {
  if (hideChevron) return undefined;
  return reduceOpacity ? Color.BLUEY_GREY : color;
}

const styles = StyleSheet.create({
  row: {
    minHeight: 22,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    // Content that does not fit next to the date wraps below it.
    flexWrap: 'wrap',
    gap: 8,
  },
  processing: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  text: { flexShrink: 1, textAlign: 'right' },
});
