import { type PropsWithChildren } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { DashedLine } from '../separators/DashedLine';
import { Color } from '../theme/color';
import { Dot } from './Dot';
import { useGreyed } from './greyed';

/** Height of the first line of each row. The marker is in the middle of that line. */
const FIRST_LINE = 20;
const RING = 10;

interface RailProps extends PropsWithChildren {
  /** Use "ring" for a stop, and "dot" for the time between two stops. */
  marker?: 'ring' | 'dot';
  dash?: { size: number; width: number };
  /** True for the last row, which has no line below its marker. */
  last?: boolean;
  /** Use `paddingBottom` for the space below the row, so that the line runs through it. */
  style?: StyleProp<ViewStyle>;
}

/** One row of a route: a marker, a dashed line to the next row's marker, and the content. */
export function Rail({
  marker = 'ring',
  dash = { size: 3, width: 1 },
  last,
  style,
  children,
}: RailProps) {
  const color = useGreyed() ? Color.BLUEY_GREY : Color.DODGER_BLUE;
  return (
    <View style={[styles.row, style]}>
      {last ? null : (
        <View style={[styles.line, { left: (RING - dash.width) / 2 }]}>
          <DashedLine dashSize={dash.size} dashWidth={dash.width} dashColor={color} />
        </View>
      )}
      <View style={styles.place}>
        {marker === 'ring' ? (
          <View style={[styles.ring, { borderColor: color }]} />
        ) : (
          <Dot size={6} color={color} />
        )}
      </View>
      <View style={styles.content}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  line: { position: 'absolute', top: (FIRST_LINE + RING) / 2, bottom: (RING - FIRST_LINE) / 2 },
  place: { width: RING, height: FIRST_LINE, alignItems: 'center', justifyContent: 'center' },
  ring: {
    width: RING,
    height: RING,
    borderRadius: RING / 2,
    borderWidth: 1,
    backgroundColor: Color.WHITE,
  },
  content: { flex: 1 },
});
