/*
 * Shows one bus stop as a selectable row with its time and date, name and address. The row keeps
 * no selection of its own: `isSelected` comes from the parent, and a press only reports back.
 */
import { memo } from 'react';
import { type StyleProp, type ViewStyle } from 'react-native';
import { CardText } from '../../corporate/CardText';
import { Color } from '../../theme/color';
import { joinWords } from '../../utils/words';
import { OptionRow } from '../parts/OptionRow';
import { type BusStopOption } from '../types';

interface BusStopProps {
  data: BusStopOption;
  isSelected?: boolean;
  /**
   * `isSelected` is the state before the press, so the receiver has to work out the new selection
   * and pass it down again.
   */
  onPress(stop: BusStopOption, isSelected: boolean): void;
  style?: StyleProp<ViewStyle>;
}

/** A place where passengers get on or off the bus. */
export const BusStop = memo(function BusStop({
  data,
  isSelected = false,
  onPress,
  style,
}: BusStopProps) {
  return (
    <OptionRow
      testID="busStop"
      isSelected={isSelected}
      onPress={() => onPress(data, isSelected)}
      style={style}
    >
      <CardText>{joinWords([data.busTime, data.busDate], ', ')}</CardText>
      <CardText weight={500} size={14}>
        {data.name}
      </CardText>
      <CardText color={Color.GREY_PURPLE}>{data.address}</CardText>
    </OptionRow>
  );
});
