import { useCallback, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { Strings } from '../strings/corporate';
import { FONT_TYPE, FText } from '../text/FText';
import { Slider } from './Slider';
import { type SliderHandle, type SliderProps } from './types';

type Price = Pick<SliderProps, 'minLimit' | 'maxLimit' | 'minValue' | 'maxValue' | 'granularity'>;

export interface RangeSliderHandle extends SliderHandle {
  /** The inputs with the values shown now. */
  data: Price;
}

interface RangeSliderProps extends Price {
  ref?: Ref<RangeSliderHandle>;
  showSingleKnob?: boolean;
  valueFormatter?: (value: number) => string;
}

/** A slider under the two values that it stands at. Its owner reads them through the handle. */
export function RangeSlider({
  ref,
  minLimit,
  maxLimit,
  granularity,
  minValue,
  maxValue,
  showSingleKnob,
  valueFormatter = String,
}: RangeSliderProps) {
  const slider = useRef<SliderHandle>(null);
  const start = showSingleKnob ? minLimit : minValue;
  const given = [start, maxValue, minLimit, maxLimit, granularity].join();
  const [shown, setShown] = useState({ given, min: start, max: maxValue });
  // The slider puts its thumbs back whenever one of these changes.
  if (shown.given !== given) setShown({ given, min: start, max: maxValue });
  // Always the same function, or each new label would redraw the slider under the finger.
  const show = useCallback(
    (min: number, max: number) => setShown((current) => ({ ...current, min, max })),
    [],
  );

  useImperativeHandle(ref, () => ({
    resetSlider() {
      show(minLimit, maxLimit);
      slider.current?.resetSlider();
    },
    data: { minLimit, maxLimit, granularity, minValue: shown.min, maxValue: shown.max },
  }));

  logMistakes({ minLimit, maxLimit, granularity, minValue, maxValue });

  return (
    <View>
      <View style={styles.labels}>
        <FText type={FONT_TYPE.MEDIUM} style={styles.label}>
          {valueFormatter(shown.min)}
        </FText>
        <FText type={FONT_TYPE.MEDIUM} style={styles.label}>
          {valueFormatter(shown.max) + (shown.max === maxLimit ? Strings.plus : '')}
        </FText>
      </View>
      <Slider
        ref={slider}
        minLimit={minLimit}
        maxLimit={maxLimit}
        granularity={granularity}
        minValue={start}
        maxValue={maxValue}
        showSingleKnob={showSingleKnob}
        onChange={show}
      />
    </View>
  );
}

function logMistakes({ minLimit, maxLimit, granularity, minValue, maxValue }: Price) {
  if (minValue < minLimit) console.log('Incorrect min value received', minValue, minLimit);
  if (maxValue > maxLimit) console.log('Incorrect max value received', maxValue, maxLimit);
  if (!granularity || granularity > maxValue - minValue) {
    console.log('Incorrect granularity received', granularity);
  }
}

const styles = StyleSheet.create({
  labels: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: 18 },
  label: { fontSize: 16 },
});
