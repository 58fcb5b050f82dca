import { type KeyboardEvent, useId, useRef, useState } from 'react';
import {
  type GestureResponderEvent,
  type LayoutChangeEvent,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import Svg, { G, Image, Mask, Path, Rect } from 'react-native-svg';
import { Color } from '#/core/constants';
import { createScratchGrid } from '../scratchGrid';

const BRUSH = 40;

interface ScratchLayerProps {
  /** The address of the picture on the cover. */
  cover?: string;
  /** For screen readers. */
  label: string;
  /** Gets the scratched share in per cent, after each point that is touched. */
  onScratch: (share: number) => void;
  style?: ViewStyle;
}

/** A cover that comes off where the guest rubs it. */
export function ScratchLayer({ cover, label, onScratch, style }: ScratchLayerProps) {
  const maskId = useId();
  const [trace, setTrace] = useState('');
  const touch = useRef<ReturnType<typeof createScratchGrid>>(undefined);

  function measure({ nativeEvent }: LayoutChangeEvent) {
    touch.current = createScratchGrid(nativeEvent.layout, BRUSH);
  }

  function scratch({ nativeEvent }: GestureResponderEvent, isStart: boolean) {
    if (!touch.current) return;
    const { locationX: x, locationY: y } = nativeEvent;
    // The short line makes a dot of a touch that does not move on.
    setTrace((drawn) => `${drawn}${isStart ? `M${x} ${y}h0.1` : `L${x} ${y}`}`);
    onScratch(touch.current(x, y));
  }

  const rub = {
    onStartShouldSetResponder: () => true,
    onResponderTerminationRequest: () => false,
    onResponderGrant: (event: GestureResponderEvent) => scratch(event, true),
    onResponderMove: (event: GestureResponderEvent) => scratch(event, false),
  };
  // Not everybody can rub.
  const openAtOnce = () => onScratch(100);
  const keys = {
    onKeyDown({ key }: KeyboardEvent) {
      if (key === 'Enter' || key === ' ') openAtOnce();
    },
  };

  return (
    <View
      accessible
      accessibilityRole="button"
      accessibilityLabel={label}
      accessibilityActions={[{ name: 'activate' }]}
      onAccessibilityAction={openAtOnce}
      tabIndex={0}
      {...keys}
      {...rub}
      onLayout={measure}
      style={[styles.layer, style]}
    >
      <Svg width="100%" height="100%" pointerEvents="none">
        <Mask id={maskId}>
          <Rect width="100%" height="100%" fill="white" />
          <Path
            d={trace}
            fill="none"
            stroke="black"
            strokeWidth={BRUSH}
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        </Mask>
        <G mask={`url(#${maskId})`}>
          <Rect width="100%" height="100%" fill={Color.DEEP_INDIGO} />
          {!!cover && (
            <Image
              href={{ uri: cover }}
              width="100%"
              height="100%"
              preserveAspectRatio="xMidYMid slice"
            />
          )}
        </G>
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  // In a browser the page would scroll along.
  layer: { touchAction: 'none', userSelect: 'none' } as ViewStyle,
});
