import { StyleSheet, View } from 'react-native';
import { CardText } from '../../corporate/CardText';
import { Strings } from '../../strings/corporate';
import { Color } from '../../theme/color';
import { LegDates } from '../parts/LegDates';
import { type TrainSubTrip } from '../types';

function formatTrainNameNo(trainName?: string | null, trainNumber?: string | null) {
  return [trainNumber, trainName].filter(Boolean).join(', ') || Strings.trainNa;
}

export function TrainLines({ leg }: { leg: TrainSubTrip }) {
  const details = [leg.pnr && `${Strings.pnr}: ${leg.pnr}`, leg.trainClass];
  return (
    <View style={styles.lines}>
      <CardText size={14} numberOfLines={1}>
        {formatTrainNameNo(leg.trainName, leg.trainNumber)}
      </CardText>
      {details.filter(Boolean).map((line) => (
        <CardText key={line} color={Color.GREY_PURPLE} numberOfLines={1}>
          {line}
        </CardText>
      ))}
    </View>
  );
}

/** One date for a train that arrives on the day of its departure. */
export function TrainDates({ departureDate, arrivalDate }: TrainSubTrip) {
  const isOneDay =
    departureDate?.date === arrivalDate?.date && departureDate?.month === arrivalDate?.month;
  return <LegDates from={departureDate ?? {}} to={isOneDay ? undefined : arrivalDate} />;
}

const styles = StyleSheet.create({ lines: { gap: 2 } });
