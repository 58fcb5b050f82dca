import { type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FTouchableOpacity } from '../../button/FTouchableOpacity';
import { type PressHandler } from '../../button/types';
import { cardFrame } from '../../corporate/cardFrame';
import { CardText } from '../../corporate/CardText';
import { SheetScrollView } from '../../corporate/sheetLists';
import { Strings } from '../../strings/corporate';
import { Color } from '../../theme/color';
import { entriesOf } from '../../utils/records';
import { StopMark } from '../parts/StopMark';

interface ListProps {
  /** The stops of a drive, in the order of the route. */
  data: { name: string }[];
}

interface CardProps extends ListProps {
  /** Called when the user wants to see the stops that the card hides. */
  onPress?: PressHandler;
}

/**
 * Shows the start and the end of a drive. If there are several stops between them, the card shows
 * only the number of these stops.
 */
function Card({ data: given, onPress }: CardProps) {
  const data = entriesOf(given);
  const between = data.length - 2;
  const isFolded = between > 1;
  return (
    <View style={[cardFrame, styles.card]}>
      {data.map(({ name }, index) => {
        const isLast = index === data.length - 1;
        if (!isFolded || index === 0 || isLast) {
          return <Stop key={index} index={index} name={name} isLast={isLast} />;
        }
        return index === 1 ? (
          <Row key={index}>
            <FTouchableOpacity accessibilityRole="button" onPress={onPress} hitSlop={8}>
              <CardText size={14} color={Color.DODGER_BLUE}>
                {Strings.stopsCount(between)}
              </CardText>
            </FTouchableOpacity>
          </Row>
        ) : null;
      })}
    </View>
  );
}

function List({ data: given }: ListProps) {
  const data = entriesOf(given);
  return (
    <SheetScrollView
      bounces={false}
      showsVerticalScrollIndicator={false}
      style={styles.list}
      contentContainerStyle={styles.stops}
    >
      {data.map(({ name }, index) => (
        <Stop key={index} index={index} name={name} isLast={index === data.length - 1} />
      ))}
    </SheetScrollView>
  );
}

/** Shows the drive of a mileage claim: `Card` is the short form, `List` shows all stops. */
export const StopsDetail = { Card, List };

interface RowProps {
  index?: number;
  isLast?: boolean;
  children: ReactNode;
}

const Row = ({ index, isLast, children }: RowProps) => (
  <View style={[styles.row, !isLast && styles.joined]}>
    <StopMark index={index} joined={!isLast} />
    {children}
  </View>
);

const Stop = ({ name, ...row }: Omit<RowProps, 'children'> & { name: string }) => (
  <Row {...row}>
    <CardText size={14} numberOfLines={1} style={styles.name}>
      {name}
    </CardText>
  </Row>
);

const styles = StyleSheet.create({
  card: { padding: 16 },
  list: { flexGrow: 0, marginVertical: 20, backgroundColor: Color.WHITE },
  stops: { paddingVertical: 16, paddingHorizontal: 24 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  joined: { paddingBottom: 32 },
  name: { flex: 1 },
});
