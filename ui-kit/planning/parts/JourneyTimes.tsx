import { type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardText } from '../../corporate/CardText';
import { DayMark } from '../../corporate/DayMark';
import { joinWords } from '../../utils/words';
import { type FlightOption } from '../types';

interface JourneyTimesProps {
  option: Pick<FlightOption, 'departureTime' | 'arrivalTime' | 'arrivalDepartureDayDifference'>;
  size: number;
  /** Content after the departure time. */
  children?: ReactNode;
}

/**
 * The departure and arrival times. If they do not fit into one line, the whole arrival time moves
 * to the next line.
 */
export const JourneyTimes = ({ option, size, children }: JourneyTimesProps) => (
  <View style={styles.row}>
    <CardText size={size}>{option.departureTime}</CardText>
    {children}
    {option.arrivalTime ? (
      <View style={styles.row}>
        <CardText size={size}>
          {joinWords([option.departureTime && '-', option.arrivalTime], ' ')}
        </CardText>
        <DayMark days={option.arrivalDepartureDayDifference} />
      </View>
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  row: {
    maxWidth: '100%',
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 4,
  },
});
