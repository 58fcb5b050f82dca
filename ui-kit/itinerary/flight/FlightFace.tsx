import { type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AirlineLogo } from '../../corporate/AirlineLogo';
import { CardText } from '../../corporate/CardText';
import { Dot } from '../../corporate/Dot';
import { flightCode } from '../../corporate/flightCode';
import { Color } from '../../theme/color';
import { TwoSides } from '../parts/TwoSides';
import { type FlightSubTrip } from '../types';
import { FlightArrow } from './FlightArrow';

interface FlightFaceProps {
  leg: FlightSubTrip;
  /** The price. */
  children: ReactNode;
}

/** The airline, the flight number and the route. */
export function FlightFace({ leg, children }: FlightFaceProps) {
  const { sourceAirportTerminal, destinationAirportTerminal } = leg;
  return (
    <>
      <View style={styles.row}>
        <AirlineLogo tail={leg.airlineTailIcon} icon={leg.airlineIcon} />
        <View style={styles.airline}>
          <CardText size={14} numberOfLines={1}>
            {leg.airline}
          </CardText>
          <CardText color={Color.BLUEY_GREY} numberOfLines={1}>
            {flightCode(leg)}
          </CardText>
        </View>
        {children}
      </View>
      <View style={styles.route}>
        <TwoSides
          whole
          lead={16}
          left={[leg.departureTime]}
          right={[leg.arrivalTime]}
          middle={<FlightArrow />}
        />
        <TwoSides
          whole
          left={[leg.sourceAirportCode]}
          right={[leg.destinationAirportCode]}
          middle={<Duration leg={leg} />}
        />
        {sourceAirportTerminal || destinationAirportTerminal ? (
          <TwoSides left={[sourceAirportTerminal]} right={[destinationAirportTerminal]} />
        ) : null}
      </View>
    </>
  );
}

const Duration = ({ leg: { totalDuration, stop } }: { leg: FlightSubTrip }) => (
  <View style={styles.duration}>
    {totalDuration ? (
      <CardText color={Color.GREYISH_PURPLE} numberOfLines={1} style={styles.whole}>
        {totalDuration}
      </CardText>
    ) : null}
    {totalDuration && stop ? <Dot /> : null}
    {stop ? (
      <CardText color={Color.GREYISH_PURPLE} numberOfLines={1} style={styles.stops}>
        {stop}
      </CardText>
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  airline: { flex: 1 },
  route: { gap: 2 },
  duration: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: 4 },
  whole: { flexShrink: 0 },
  stops: { flexShrink: 1 },
});
