/*
 * Draws the bar with the pay button and the price for a request. The top of the bar is either the
 * message or, if there is none, a grey band, so something separates the bar from the content above
 * in both cases. The component keeps no state and passes the press straight to the caller.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { type PressHandler } from '../../button/types';
import { RoundButton } from '../../corporate/buttons';
import { Strings } from '../../strings/corporate';
import { Color } from '../../theme/color';
import { actionButton, ButtonRow, GreyBand, type Amount } from '../parts/ButtonRow';
import { MessageStrip } from '../parts/MessageStrip';
import { type ActionMessage } from '../types';

interface EmployeeActionsProps {
  onPayPress?: PressHandler;
  /**
   * The type "ERROR" gives the icon a red colour; other types give a blue one.
   */
  msg?: ActionMessage | null;
  /** The price, already formatted. */
  amount?: Amount;
  /**
   * Comes after the bar's own style, so it can replace the white background.
   */
  containerStyle?: StyleProp<ViewStyle>;
  buttonContainerStyle?: StyleProp<ViewStyle>;
}

/** The buttons below a request that the traveller has to pay. */
export function EmployeeActions({
  onPayPress,
  msg,
  amount,
  containerStyle,
  buttonContainerStyle,
}: EmployeeActionsProps) {
  return (
    <View style={[styles.bar, containerStyle]}>
      {msg ? (
        <MessageStrip
          msg={msg}
          iconColor={msg.type === 'ERROR' ? Color.PASTEL_RED : Color.DODGER_BLUE}
        />
      ) : (
        <GreyBand />
      )}
      <ButtonRow amount={amount} style={buttonContainerStyle}>
        <RoundButton label={Strings.pay} onPress={onPayPress} style={actionButton} />
      </ButtonRow>
    </View>
  );
}

const styles = StyleSheet.create({ bar: { backgroundColor: Color.WHITE } });
