import { type ReactNode } from 'react';
import { StyleSheet, View, type DimensionValue } from 'react-native';
import { CardText } from '../../corporate/CardText';
import { Color } from '../../theme/color';

/** False leaves a line out; a missing text keeps its place. */
type Line = string | number | false | null | undefined;

interface TwoSidesProps {
  left: Line[];
  right: Line[];
  /** Between the two; a text is small. */
  middle?: ReactNode;
  /** Size of the first lines where they stand out from the others. */
  lead?: number;
  /** Of each side. */
  width?: DimensionValue;
}

/** Where a leg starts at the left, where it ends at the right. */
export function TwoSides({ left, right, middle, lead, width = '40%' }: TwoSidesProps) {
  return (
    <View style={styles.row}>
      <Side lines={left} lead={lead} width={width} />
      {typeof middle === 'string' ? (
        <CardText size={10} color={Color.GREYISH_PURPLE} style={styles.middle}>
          {middle}
        </CardText>
      ) : (
        middle
      )}
      <Side lines={right} lead={lead} width={width} isEnd />
    </View>
  );
}

interface SideProps extends Pick<TwoSidesProps, 'lead' | 'width'> {
  lines: Line[];
  isEnd?: boolean;
}

function Side({ lines, lead, width, isEnd }: SideProps) {
  return (
    <View style={[styles.side, { width }]}>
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
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  side: { alignSelf: 'flex-start', gap: 2 },
  middle: { flex: 1, textAlign: 'center' },
  end: { textAlign: 'right' },
});
