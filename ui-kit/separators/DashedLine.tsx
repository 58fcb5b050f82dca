import { useState } from 'react';
import { StyleSheet, View, type ColorValue } from 'react-native';

export interface DashedLineProps {
  /** Height of each dash and of each gap. */
  dashSize: number;
  dashWidth: number;
  dashColor?: ColorValue;
}

/** A line from the top of its parent to the bottom, as between the stops of a journey. */
export function DashedLine({ dashSize, dashWidth, dashColor }: DashedLineProps) {
  const [height, setHeight] = useState(0);
  const dashes = dashSize > 0 ? Math.ceil(height / (2 * dashSize)) : 0;
  const dash = {
    height: dashSize,
    width: dashWidth,
    marginBottom: dashSize,
    backgroundColor: dashColor,
  };
  return (
    <View style={styles.line} onLayout={(event) => setHeight(event.nativeEvent.layout.height)}>
      {Array.from({ length: dashes }, (_, index) => (
        <View key={index} style={dash} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { height: '100%', overflow: 'hidden' },
});
