/*
 * Offers the traveller a cheaper flight: a heading, the amount saved, the flight itself and two
 * buttons. It keeps no state, and the two buttons pass their presses straight to `onIgnore` and
 * `onViewDetails`.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { type PressHandler } from '../../button/types';
import { ButtonPair } from '../../corporate/buttons';
import { CardText } from '../../corporate/CardText';
import { Separator } from '../../separators/Separator';
import { Strings } from '../../strings/corporate';
import { Color } from '../../theme/color';
import { formattedPrice } from '../../utils/money';
import { type FlightOption } from '../types';
import { FlightSearchResultCard } from './FlightSearchResultCard';

interface CheapFlightOptionProps {
  flightInfo: FlightOption;
  /** Amount that the traveller saves, in rupees. */
  priceDifference: number;
  /**
   * Applied after the sheet's own style, so it can override the padding of 16.
   */
  style?: StyleProp<ViewStyle>;
  onIgnore?: PressHandler;
  onViewDetails?: PressHandler;
}

export function CheapFlightOption({
  flightInfo,
  priceDifference,
  style,
  onIgnore,
  onViewDetails,
}: CheapFlightOptionProps) {
  // The flight card gets no `onPress`, so it has no button role and cannot be focused. Only the
  // two buttons below it act.
  return (
    <View style={[styles.sheet, style]}>
      <CardText type="medium" size={16} role="heading">
        {Strings.cheaperFlightAvailable}
      </CardText>
      <CardText size={14} style={styles.saving}>
        <CardText type="medium" size={14} color={Color.DARK_SEA_FOAM}>
          {Strings.saveAmount(formattedPrice(priceDifference))}
        </CardText>
        {Strings.withBelowRecommendation}
      </CardText>
      <Separator />
      <FlightSearchResultCard flightInfo={flightInfo} style={styles.flight} />
      <Separator />
      <ButtonPair
        left={{ label: Strings.ignore, onPress: onIgnore }}
        right={{ label: Strings.viewdetails, onPress: onViewDetails }}
        style={styles.buttons}
      />
    </View>
  );
}

/**
 * The separators get their distance from `saving`, `flight` and `buttons`. The last has no bottom
 * margin, because the padding of `sheet` already leaves 16 there.
 */
const styles = StyleSheet.create({
  sheet: { padding: 16 },
  saving: { marginTop: 4, marginBottom: 16 },
  flight: { marginVertical: 16 },
  buttons: { marginTop: 16 },
});
