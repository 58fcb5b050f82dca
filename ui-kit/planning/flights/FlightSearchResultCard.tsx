/*
 * Shows a flight of a result list in one row: the logo, three lines of text and the price. Fields
 * that are missing leave no stray dots behind, because a dot needs a text on both sides. The card
 * works as a button only if it gets `onPress`, so other components can also use it as a plain
 * display.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { FTouchableOpacity } from '../../button/FTouchableOpacity';
import { type PressHandler } from '../../button/types';
import { AirlineLogo } from '../../corporate/AirlineLogo';
import { CardText, type CardTextProps } from '../../corporate/CardText';
import { Dot } from '../../corporate/Dot';
import { flightCode } from '../../corporate/flightCode';
import { PriceBlock } from '../../itinerary/parts/PriceBlock';
import { Color } from '../../theme/color';
import { JourneyTimes } from '../parts/JourneyTimes';
import { type FlightOption } from '../types';

interface FlightSearchResultCardProps {
  flightInfo: FlightOption;
  /**
   * Chooses `flight.stop` in place of `flight.stops` for the last line.
   */
  displayShortStop?: boolean;
  onPress?: PressHandler;
  style?: StyleProp<ViewStyle>;
  /**
   * Used only in the test ID. Without it the ID ends in a hyphen, and an index of 0 is kept, as in
   * "flightSearchResultCard-0".
   */
  index?: number;
}

export function FlightSearchResultCard({
  flightInfo: flight,
  displayShortStop,
  onPress,
  style,
  index,
}: FlightSearchResultCardProps) {
  const code = flightCode(flight);
  const stops = displayShortStop ? flight.stop : flight.stops;
  return (
    <FTouchableOpacity
      accessibilityRole={onPress && 'button'}
      testID={`flightSearchResultCard-${index ?? ''}`}
      onPress={onPress}
      focusable={Boolean(onPress)}
      style={[styles.card, style]}
    >
      <AirlineLogo tail={flight.airlineTailIcon} icon={flight.airlineIcon} size={52} />
      <View style={styles.lines}>
        <View style={styles.line}>
          <Small style={styles.airline}>{flight.airlineName}</Small>
          {flight.airlineName && code ? <Dot color={Color.GREY_9} /> : null}
          <Small style={styles.whole}>{code}</Small>
        </View>
        <JourneyTimes option={flight} size={14} />
        <View style={styles.line}>
          <Small style={styles.whole}>{flight.flightDuration}</Small>
          {flight.flightDuration && stops ? <Dot color={Color.GREY_9} /> : null}
          <Small style={styles.shrinks}>{stops}</Small>
        </View>
      </View>
      <PriceBlock price={flight.price} isOutOfPolicy={flight.isOutOfPolicy} />
    </FTouchableOpacity>
  );
}

/**
 * The props come last, so a caller can replace the colour or the number of lines.
 */
const Small = (props: CardTextProps) => (
  <CardText color={Color.GREY_PURPLE} numberOfLines={1} {...props} />
);

/**
 * `lines` takes the width that the logo and the price leave. In a tight line the airline and the
 * stops are shortened, while the flight code and the duration stay whole.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  lines: { flex: 1, gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  airline: { flexShrink: 1, maxWidth: '60%' },
  whole: { flexShrink: 0 },
  shrinks: { flexShrink: 1 },
});
