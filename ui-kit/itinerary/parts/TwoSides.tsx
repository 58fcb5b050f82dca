import { type ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { CardText } from '../../corporate/CardText';
import { Color } from '../../theme/color';

/** False renders no line. Null and undefined render an empty line. */
type Line = string | number | false | null | undefined;

interface TwoSidesProps {
  left: Line[];
  right: Line[];
  /** Content between the two sides. A string gets a small font. */
  middle?: ReactNode;
  /** Font size of the first line on each side, if it differs from the other lines. */
  lead?: number;
  /**
   * True for times and codes, because they must not be cut off. If false, both sides have the same
   * width.
   */
  whole?: boolean;
}

/** The start of a leg at the left, and its end at the right. */
export function TwoSides({ left, right, middle, lead, whole }: TwoSidesProps) {
  const side = { lead, style: whole ? undefined : styles.half };
  return (
    <View style={[styles.row, whole && styles.wrapping]}>
      <Side lines={left} {...side} />
      {middle ? (
        <View style={whole && styles.middle}>
          {typeof middle === 'string' ? (
            <CardText size={10} color={Color.GREYISH_PURPLE} style={styles.note}>
              {middle}
            </CardText>
          ) : (
            middle
          )}
        </View>
      ) : null}
      <Side lines={right} {...side} isEnd />
    </View>
  );
}

interface SideProps extends Pick<TwoSidesProps, 'lead'> {
  lines: Line[];
  isEnd?: boolean;
  style?: ViewStyle;
}

function Side({ lines, lead, isEnd, style }: SideProps) {
  return (
    <View style={[styles.side, isEnd && styles.last, style]}>
      {lines.map((line, index) => {
        if (line === false) return null;
        const look = lead && index === 0 ? { size: lead } : { color: Color.GREY_PURPLE };
        return (
          <CardText key={index} numberOfLines={1} {...look} style={isEnd && styles.end}>
            {line || ' '}
          </CardText>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  // With a large font, the two sides may not fit next to each other.
  wrapping: { flexWrap: 'wrap' },
  side: { alignSelf: 'flex-start', gap: 2 },
  last: { marginLeft: 'auto' },
  half: { flex: 1 },
  middle: { flex: 1, minWidth: 20, alignItems: 'center' },
  note: { textAlign: 'center' },
  end: { textAlign: 'right' },
});
