/*
 * Shows a flight with a button for setting a preference, in a card that can be animated between a
 * narrow and a wide form. The caller drives `width`, `height` and `opacity`. The content is
 * clipped to the first two, and `useFading` turns the third into one style that all the fading
 * parts share. The airline, the flight code, the source airport and the departure time do not
 * fade, so they identify the flight in the narrow form.
 */
import { Animated, StyleSheet, View } from 'react-native';
import { FTouchableOpacity } from '../../button/FTouchableOpacity';
import { type PressHandler } from '../../button/types';
import { AirlineLogo } from '../../corporate/AirlineLogo';
import { cardRole } from '../../corporate/cardRole';
import { CardText } from '../../corporate/CardText';
import { Dot } from '../../corporate/Dot';
import { flightCode } from '../../corporate/flightCode';
import { FlightArrow } from '../../itinerary/flight/FlightArrow';
import { Color } from '../../theme/color';
import { shadowObj } from '../../utils/layout';
import { PreferenceButton } from '../parts/PreferenceButton';
import { type FlightOption } from '../types';
import { useFading, type AnimatedNumber } from './useFading';

interface FlightPreferenceCardProps {
  flightInfo: FlightOption;
  /** Width and height of the content. Content that does not fit is cut off. */
  width?: AnimatedNumber;
  height?: AnimatedNumber;
  /** Opacity of the details that the app hides while the card is narrow. */
  opacity?: AnimatedNumber;
  /**
   * Called for a press on the card. The button inside has its own handler,
   * `onTapToSetPreferences`.
   */
  onPress?: PressHandler;
  onTapToSetPreferences?: PressHandler;
  testId?: string;
  testIdbutton?: string;
}

export function FlightPreferenceCard({
  flightInfo: flight,
  width,
  height,
  opacity,
  onPress,
  onTapToSetPreferences,
  testId,
  testIdbutton,
}: FlightPreferenceCardProps) {
  // At an opacity of 0 this style also blocks presses, so the hidden preference button cannot be
  // pressed. Without `opacity` nothing is hidden, because only the exact value 0 counts as gone.
  const fading = useFading(opacity);
  // An empty string if the flight has neither an airline code nor a number. The divider is part of
  // the same text, as in " | G8-113", so it disappears together with the code.
  const code = flightCode(flight);
  // The size applies to the inner view, not to the touchable, which takes its size from its
  // content. If `width` and `height` are missing, the content sizes itself.
  return (
    <FTouchableOpacity {...cardRole(true)} testID={testId} onPress={onPress} style={styles.card}>
      <Animated.View style={[styles.content, { width, height }]}>
        <View style={styles.airline}>
          <AirlineLogo tail={flight.airlineTailIcon} icon={flight.airlineIcon} />
          <CardText size={14} numberOfLines={1} style={styles.name}>
            {flight.airline}
          </CardText>
          <CardText color={Color.BATTLESHIP_GREY_TWO} style={styles.code}>
            {code ? ` | ${code}` : null}
          </CardText>
          <Animated.View style={fading}>
            <CardText type="bold" size={16}>
              {flight.price}
            </CardText>
          </Animated.View>
        </View>
        <View style={styles.row}>
          <CardText size={14} color={Color.GREY_PURPLE}>
            {flight.sourceAirportCode}
          </CardText>
          <Animated.View style={fading}>
            <FlightArrow size={20} />
          </Animated.View>
          <Animated.View style={fading}>
            <CardText size={14} color={Color.GREY_PURPLE}>
              {flight.destinationAirportCode}
            </CardText>
          </Animated.View>
        </View>
        <View style={styles.row}>
          <View style={styles.half}>
            <CardText size={16} style={styles.whole}>
              {flight.departureTime}
            </CardText>
            <Animated.View style={fading}>
              <Note>{flight.flightDuration}</Note>
            </Animated.View>
          </View>
          {flight.departureTime && flight.arrivalTime ? <Dot /> : null}
          <View style={[styles.half, styles.shrinks]}>
            <Animated.View style={[fading, styles.shrinks]}>
              <Note>{flight.stops}</Note>
            </Animated.View>
            <Animated.View style={fading}>
              <CardText size={16}>{flight.arrivalTime}</CardText>
            </Animated.View>
          </View>
        </View>
        <Animated.View style={fading}>
          <PreferenceButton option={flight} onPress={onTapToSetPreferences} testID={testIdbutton} />
        </Animated.View>
      </Animated.View>
    </FTouchableOpacity>
  );
}

/**
 * Keeps the duration and the stops on one line, so a long text is shortened and does not make the
 * row taller.
 */
const Note = ({ children }: { children?: string | null }) => (
  <CardText size={10} color={Color.GREYISH_PURPLE} numberOfLines={1}>
    {children}
  </CardText>
);

/**
 * The minimum widths keep the rows from being squeezed while the card narrows: below 160 a row
 * keeps its layout, and `content` cuts off what sticks out. In the first row `name` gives way,
 * down to 36, while `code` keeps its full width. In the last row the departure time keeps its
 * width and the stops shrink.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 4, backgroundColor: Color.WHITE, ...shadowObj },
  content: { padding: 16, gap: 12, overflow: 'hidden' },
  airline: { minWidth: 80, flexDirection: 'row', alignItems: 'center' },
  name: { flexShrink: 1, minWidth: 36, marginLeft: 12 },
  code: { flexGrow: 1, flexShrink: 0, marginRight: 8 },
  row: {
    minWidth: 160,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 6,
  },
  half: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 4,
  },
  whole: { flexShrink: 0 },
  shrinks: { flexShrink: 1 },
});
