import { type Ref, useCallback, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Slider } from '../../sliders/Slider';
import { Strings } from '../../strings/consumer';
import { FText } from '../../text/FText';
import { Color } from '../../theme/color';
import { tID } from '../../utils';
import { FILTER_TYPES, type OnItemSelect } from './filterTypes';

export interface PriceSliderHandle {
  /**
   * Calls `onItemSelect` with the current amount at once. Does not call it if the amount equals
   * `maxValue`.
   */
  settle: () => void;
}

interface PriceSliderProps {
  ref?: Ref<PriceSliderHandle>;
  minLimit: number;
  maxLimit: number;
  minValue: number;
  maxValue: number;
  onItemSelect: OnItemSelect;
}

/**
 * Time in milliseconds between the last movement of the slider and the call of `onItemSelect`. The
 * slider waits, because each call causes a request to the server.
 */
const stillness = 300;

export function PriceSlider({ ref, maxValue, onItemSelect, ...range }: PriceSliderProps) {
  const [amount, setAmount] = useState(maxValue);
  const report = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => () => clearTimeout(report.current), []);

  useImperativeHandle(ref, () => ({
    settle() {
      clearTimeout(report.current);
      if (amount !== maxValue) onItemSelect(FILTER_TYPES.PRICE, amount);
    },
  }));

  // Keep this function stable. Otherwise the memoised slider would render again for each new
  // amount.
  const onChange = useCallback(
    (_: number, upper: number) => {
      setAmount(upper);
      clearTimeout(report.current);
      report.current = setTimeout(() => onItemSelect(FILTER_TYPES.PRICE, upper), stillness);
    },
    [onItemSelect],
  );

  return (
    <View testID={tID('container-rangeSlider')}>
      <FText testID={tID('label-priceRangeText')} style={styles.amount}>
        {`${Strings.rupee}${amount}`}
      </FText>
      <Slider {...range} maxValue={maxValue} granularity={1} showSingleKnob onChange={onChange} />
    </View>
  );
}

const styles = StyleSheet.create({
  amount: { marginBottom: 10, textAlign: 'right', color: Color.DODGER_BLUE },
});
