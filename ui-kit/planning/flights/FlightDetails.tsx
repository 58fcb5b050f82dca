/*
 * Draws an itinerary as one vertical rail in a scrolling sheet. Each segment adds up to four rows
 * to the rail: the layover before it, its source, its duration and its destination. Parts that the
 * data lacks add no row.
 */
import { StyleSheet } from 'react-native';
import { CardText } from '../../corporate/CardText';
import { Rail } from '../../corporate/Rail';
import { SheetScrollView } from '../../corporate/sheetLists';
import { Strings } from '../../strings/corporate';
import { Color } from '../../theme/color';
import { entriesOf } from '../../utils/records';
import { joinWords } from '../../utils/words';
import { type FlightSegment } from '../types';

interface FlightDetailsProps {
  flightItineraries?: FlightSegment[] | null;
}

/** The route of a flight, airport by airport. */
export function FlightDetails({ flightItineraries }: FlightDetailsProps) {
  // `isLast` is compared with the length of this list, not of the prop, so a lost entry at the end
  // does not keep the rail from ending.
  const segments = entriesOf(flightItineraries);
  return (
    <SheetScrollView bounces={false} contentContainerStyle={styles.route}>
      {segments.map((segment, index) => (
        <Segment key={index} segment={segment} isLast={index === segments.length - 1} />
      ))}
    </SheetScrollView>
  );
}

/**
 * The order of the rows is the order of travel, so a layover belongs to the segment that follows
 * it. With two segments and a layover in the second, the rows are source, duration, destination,
 * layover, source, duration, destination. Only the final destination ends the rail.
 */
function Segment({ segment, isLast }: { segment: FlightSegment; isLast: boolean }) {
  const { layover, source, duration, destination } = segment;
  return (
    <>
      {layover ? <Time title={Strings.layover} value={layover} /> : null}
      {source ? <Stop stop={source} /> : null}
      {duration ? <Time title={Strings.flightDuration} value={duration} /> : null}
      {destination ? <Stop stop={destination} isLast={isLast} /> : null}
    </>
  );
}

interface StopProps {
  stop: NonNullable<FlightSegment['source']>;
  isLast?: boolean;
}

function Stop({ stop, isLast }: StopProps) {
  // A stop may have no airport. The empty object keeps the lines below from failing, and the time
  // and date still show.
  const airport = stop.airport ?? {};
  return (
    <Rail last={isLast} style={styles.row}>
      <CardText type="medium" size={14}>
        {airport.airportCode}
      </CardText>
      <CardText color={Color.BATTLESHIP_GREY_TWO}>
        {joinWords([stop.time, stop.date], ' | ')}
      </CardText>
      <CardText color={Color.BATTLESHIP_GREY_TWO} numberOfLines={1}>
        {joinWords([airport.airportName, airport.countryName], ', ')}
      </CardText>
      <CardText color={Color.BATTLESHIP_GREY_TWO}>{Strings.terminal(airport.terminal)}</CardText>
    </Rail>
  );
}

/**
 * A row for a span of time rather than a place, so it has a dot as its marker and a grey pill
 * around the text.
 */
const Time = ({ title, value }: { title: string; value: string }) => (
  <Rail marker="dot" style={styles.row}>
    <CardText style={styles.time}>{`${title}, ${value}`}</CardText>
  </Rail>
);

const styles = StyleSheet.create({
  // The route has no padding at the bottom, because its last row already has padding there.
  route: { padding: 16, paddingBottom: 0 },
  row: { paddingBottom: 16 },
  time: {
    alignSelf: 'flex-start',
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: Color.LIGHT_GREY,
  },
});
