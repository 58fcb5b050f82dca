import { useCallback, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { Strings } from '../strings/corporate';
import { FONT_TYPE, FText } from '../text/FText';
import { Slider } from './Slider';
import { type SliderHandle, type SliderProps } from './types';

type Price = Pick<SliderProps, 'minLimit' | 'maxLimit' | 'minValue' | 'maxValue' | 'granularity'>;

export interface RangeSliderHandle extends SliderHandle {
  /** The values from the props, but `minValue` and `maxValue` are the user's current choice. */
  data: Price;
}

interface RangeSliderProps extends Price {
  ref?: Ref<RangeSliderHandle>;
  showSingleKnob?: boolean;
  valueFormatter?: (value: number) => string;
}

/** A slider with its two current values above it. The caller reads the values through the ref. */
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
  // When the caller changes a value, a limit or the step, the slider resets its thumbs. Reset the
  // texts above the slider, too.
  if (shown.given !== given) setShown({ given, min: start, max: maxValue });
  // Keep this function stable. Otherwise the slider would render again for each new value while the
  // user drags a thumb.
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
