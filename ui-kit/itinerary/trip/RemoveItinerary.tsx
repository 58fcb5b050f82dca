/*
 * Draws a row with a numbered label and a remove button, and an error text below it. The three
 * parts are independent, and each appears only if its own prop asks for it.
 */
import { StyleSheet, View } from 'react-native';
import { FTouchableOpacity } from '../../button/FTouchableOpacity';
import { type PressHandler } from '../../button/types';
import { CardText } from '../../corporate/CardText';
import { Trash } from '../../icons/actions';
import { Strings } from '../../strings/corporate';
import { Color } from '../../theme/color';

interface RemoveItineraryProps {
  /** Number of the itinerary, starting with 1. */
  itinerary: number;
  showLabel?: boolean;
  showRemove?: boolean;
  /**
   * The itinerary's number is not added to the call, so the handler must already know which
   * itinerary it removes.
   */
  _onPressRemove?: PressHandler;
  errorText?: string;
  /** Space below the row. */
  margin?: number;
}

/** The heading of one of several itineraries, with a button that removes it. */
export function RemoveItinerary({
  itinerary,
  showLabel,
  showRemove,
  _onPressRemove,
  errorText,
  margin = 0,
}: RemoveItineraryProps) {
  // Only the first itinerary has no space above it. Itinerary 2 with a `margin` of 12 gets 8 above
  // and 12 below.
  return (
    <View style={{ marginTop: itinerary === 1 ? 0 : 8, marginBottom: margin }}>
      <View style={styles.row}>
        {showLabel ? (
          <CardText type="medium" size={14}>
            {Strings.itineraryNumber(itinerary)}
          </CardText>
        ) : null}
        {showRemove ? (
          <FTouchableOpacity
            testID="removeItinerary"
            accessibilityRole="button"
            accessibilityLabel={`${Strings.remove}: ${Strings.itineraryNumber(itinerary)}`}
            onPress={_onPressRemove}
            hitSlop={{ top: 20, left: 20, bottom: 10, right: 10 }}
            style={styles.remove}
          >
            <Trash width={16} height={16} />
            <CardText type="medium" color={Color.PASTEL_RED}>
              {` ${Strings.remove}`}
            </CardText>
          </FTouchableOpacity>
        ) : null}
      </View>
      {errorText ? (
        <CardText type="regular" color={Color.PASTEL_RED} role="alert">
          {errorText}
        </CardText>
      ) : null}
    </View>
  );
}

/**
 * `space-between` puts the label and the button at opposite ends of the row. If the label is
 * hidden, the button is the only child and stands at the start.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  remove: { flexDirection: 'row', alignItems: 'center' },
});
