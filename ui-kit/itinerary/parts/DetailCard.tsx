import { type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { FTouchableOpacity } from '../../button/FTouchableOpacity';
import { cardFrame } from '../../corporate/cardFrame';
import { cardRole } from '../../corporate/cardRole';
import { CardText } from '../../corporate/CardText';
import { Greyed } from '../../corporate/greyed';
import { ActionsInItinerary } from '../ActionsInItinerary';
import { ModificationAlertBox } from '../ModificationAlertBox';
import { type DetailCardProps } from '../types';

interface Props {
  card: DetailCardProps;
  /** Heading above the card. */
  title?: string | null;
  cardStyle?: StyleProp<ViewStyle>;
  /** Content of the card. A press on it calls `onCardPress`. */
  children: ReactNode;
  /** Rows below `children`. A press on them does not call `onCardPress`. */
  rows?: ReactNode;
}

/** All details of a booked leg: its notice, the card, and the actions at the bottom. */
export function DetailCard({ card, title, cardStyle, children, rows }: Props) {
  return (
    <View style={card.style}>
      {title ? (
        <CardText type="medium" size={14} role="heading" style={styles.title}>
          {title}
        </CardText>
      ) : null}
      {card.notificationText ? <ModificationAlertBox msg={card.notificationText} /> : null}
      <View style={[cardFrame, cardStyle]}>
        <Greyed value={card.reduceOpacity ?? false}>
          <FTouchableOpacity
            {...cardRole(true)}
            testID={card.testId}
            onPress={card.onCardPress}
            style={styles.body}
          >
            {children}
          </FTouchableOpacity>
          {rows}
        </Greyed>
        <ActionsInItinerary
          actions={card.actions}
          actionDisabled={card.actionDisabled}
          onActionPress={card.onActionPress}
        />
      </View>
    </View>
  );
}

/** Adds padding around the rows of a detail card. */
export const Inset = ({ children }: { children: ReactNode }) => (
  <View style={styles.inset}>{children}</View>
);

const styles = StyleSheet.create({
  title: { marginBottom: 12 },
  body: { paddingTop: 16 },
  inset: { paddingHorizontal: 16, paddingBottom: 12, gap: 12 },
});
