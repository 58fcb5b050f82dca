/*
 * Shows a trip request as a card for the approver, with the status as its marker and the names of
 * the possible actions in the footer. Those names are plain texts without handlers of their own; a
 * press on the card goes to `onCardPress`.
 */
import { StyleSheet, View } from 'react-native';
import { CardText } from '../../corporate/CardText';
import { TripStatus } from '../../itinerary/TripStatus';
import { Color } from '../../theme/color';
import { entriesOf } from '../../utils/records';
import { TripRequestCard } from '../parts/TripRequestCard';
import { type OnTripPress, type TripSummary } from '../types';
import { MANAGER_ACTIONS } from './ManagerActions';

interface ReceivedCardProps {
  item: TripSummary;
  onCardPress: OnTripPress;
  /** Index of the card in its list. The test id contains the index. */
  index?: number;
}

/** A request in a list, for the person who has to approve it. */
export function ReceivedCard({ item, onCardPress, index }: ReceivedCardProps) {
  // The press handler receives the id alone, not the whole item.
  const { masterTripId, status, requestedBy } = item;
  const actions = entriesOf(item.actions);
  // "View details" is shown only if it is the first action; further down the list it is ignored.
  const [first] = actions;
  // The order is fixed here, whatever the order in the data: actions named "Approve" and "Reject",
  // in that order, give "Reject/Approve". A type that is not offered is filtered out, so no stray
  // slash remains.
  const decisions = [MANAGER_ACTIONS.DENY, MANAGER_ACTIONS.APPROVE]
    .map((type) => actions.find((action) => action.type === type))
    .filter((action) => action !== undefined);

  return (
    <TripRequestCard
      item={item}
      onPress={() => onCardPress({ masterTripId })}
      testID={`receivedTripCard-${index ?? ''}`}
      style={styles.card}
      badges
      marker={<TripStatus statusObj={status} />}
      requestedBy={requestedBy}
      footer={
        <View style={styles.footer}>
          {first?.type === MANAGER_ACTIONS.VIEW_DETAILS ? (
            <CardText color={Color.DODGER_BLUE}>{first.name}</CardText>
          ) : null}
          {decisions.length > 0 ? (
            <CardText color={Color.DODGER_BLUE}>
              {decisions.map(({ name }) => name).join('/')}
            </CardText>
          ) : null}
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  card: { marginBottom: 16 },
  footer: { flexDirection: 'row', justifyContent: 'flex-end', gap: 16 },
});
