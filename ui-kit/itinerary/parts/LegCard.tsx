import { type ComponentProps, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FTouchableOpacity } from '../../button/FTouchableOpacity';
import { cardFrame } from '../../corporate/cardFrame';
import { Greyed } from '../../corporate/greyed';
import { type Icon } from '../../icons/icon';
import { DashedLine } from '../../separators/DashedLine';
import { Color } from '../../theme/color';
import { LegRows } from './LegRows';

interface LegCardProps extends ComponentProps<typeof LegRows> {
  icon: Icon;
  /** Test id of the upper part of the card, which can be pressed. */
  testID?: string;
  cardTestID?: string;
  /** Rows that only this kind of leg has. They are above the rows that every kind of leg has. */
  ownRows?: ReactNode;
  children: ReactNode;
}

/** A leg on the timeline of its trip: an icon, the line below it, and the card with its rows. */
export function LegCard({
  icon: ModeIcon,
  testID,
  cardTestID,
  ownRows,
  children,
  ...rows
}: LegCardProps) {
  const {
    hideIcon,
    showLine,
    timelineGreyed,
    reduceOpacity = false,
    style,
    onCardPress,
  } = rows.card;
  return (
    <View style={[styles.row, style]}>
      <View style={styles.timeline}>
        {hideIcon ? null : <ModeIcon width={30} height={30} disabled={timelineGreyed} />}
        {showLine ? (
          <View style={styles.line}>
            <DashedLine
              dashSize={2}
              dashWidth={1}
              dashColor={timelineGreyed ? Color.LIGHT_BLUEY_GREY : Color.DODGER_BLUE}
            />
          </View>
        ) : null}
      </View>
      <View testID={cardTestID} style={[cardFrame, styles.card]}>
        <Greyed value={reduceOpacity}>
          <FTouchableOpacity
            accessibilityRole="button"
            testID={testID}
            onPress={onCardPress}
            style={styles.face}
          >
            {children}
          </FTouchableOpacity>
          {ownRows}
        </Greyed>
        <LegRows {...rows} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  timeline: { alignItems: 'center', minWidth: 1 },
  // Not `flex: 1`: browsers would make the line, and so the card, at least 150 units high.
  line: { flexGrow: 1, flexBasis: 0 },
  card: { flex: 1 },
  face: { padding: 16, gap: 12 },
});
