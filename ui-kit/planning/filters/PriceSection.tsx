import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { RangeSlider, type RangeSliderHandle } from '../../sliders/RangeSlider';
import { Strings } from '../../strings/corporate';
import { formattedPrice } from '../../utils/money';
import { type PriceRangeData } from '../types';
import { FilterSection } from './FilterSection';
import { useSection } from './sections';

interface PriceSectionProps {
  /** Null or undefined until the prices arrive. */
  priceData?: PriceRangeData | null;
  showSingleKnob?: boolean;
}

/** Renders nothing if the prices differ by less than one step. */
export function PriceSection({ priceData, showSingleKnob }: PriceSectionProps) {
  const slider = useRef<RangeSliderHandle>(null);
  const view = useSection('priceData', {
    get data() {
      return priceData && { ...priceData, ...slider.current?.data };
    },
    clearAll: () => slider.current?.resetSlider(),
  });
  if (!priceData) return null;
  const { minLimit, maxLimit, granularity, minValue, maxValue } = priceData;
  if (!(maxLimit - minLimit >= granularity)) return null;
  return (
    <FilterSection title={Strings.price} ref={view}>
      <View style={styles.slider}>
        <RangeSlider
          // The key changes with the limits, so that React mounts a new slider. Otherwise the
          // slider would apply prices of the old range.
          key={`${minLimit} ${maxLimit} ${granularity}`}
          ref={slider}
          minLimit={minLimit}
          maxLimit={maxLimit}
          granularity={granularity}
          minValue={minValue}
          maxValue={maxValue}
          showSingleKnob={showSingleKnob}
          valueFormatter={(value) => String(formattedPrice(value))}
        />
      </View>
    </FilterSection>
  );
}

// The padding leaves room for the slider's thumbs, because they are higher than the slider.
const styles = StyleSheet.create({ slider: { paddingBottom: 8 } });
