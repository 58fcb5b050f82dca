/*
 * Fills the slots of `TripRequestCard` for a trip request: the status becomes the marker, a
 * reminder action becomes a bell, and the remaining actions become coloured labels in the footer.
 * The two callbacks stay apart: a press on the card reports the trip through `onCardPress`, a
 * press on the bell reports the action through `onActionPress`. The labels in the footer have no
 * press handler here.
 */
import { StyleSheet, View } from 'react-native';
import { FTouchableOpacity } from '../../button/FTouchableOpacity';
import { CardText } from '../../corporate/CardText';
import { EMPLOYEE_ACTIONS } from '../../enums/internal';
import { Bell } from '../../icons/status';
import { TripStatus } from '../../itinerary/TripStatus';
import { Color } from '../../theme/color';
import { entriesOf } from '../../utils/records';
import { isMutuallyExclusiveClick } from '../../utils/taps';
import { TripRequestCard } from '../parts/TripRequestCard';
import { type TripSummary } from '../types';

const { SEND_REMINDER } = EMPLOYEE_ACTIONS;

interface SubmittedTripCardProps {
  item: TripSummary;
  /** `isSBT` is true for a trip that the travellers book themselves. */
  onCardPress: (trip: { masterTripId: string; isSBT: boolean }) => void;
  onActionPress?: (action: { masterTripId: string; actionType: string }) => void;
  /** Index of the card in its list. The test id contains the index. */
  index?: number;
}

/** A request in a list, for the person who made it. */
export function SubmittedTripCard({
  item,
  onCardPress,
  onActionPress,
  index,
}: SubmittedTripCardProps) {
  const { masterTripId, requestType, status } = item;
  // `item.actions` may be null or missing, but the calls of `find`, `filter` and `map` below need
  // an array.
  const actions = entriesOf(item.actions);
  // If there is no such action, this is undefined and the card has no bell. The footer filters out
  // the same type, so that the reminder does not appear twice.
  const reminder = actions.find(({ type }) => type === SEND_REMINDER);

  function remind() {
    // The check stops the second of two quick presses, which would send the same reminder again.
    // `onActionPress` is optional, so without it a press on the bell does nothing.
    if (isMutuallyExclusiveClick()) onActionPress?.({ masterTripId, actionType: SEND_REMINDER });
  }

  // `isSBT` is true only for the exact type "SELF_BOOKING", so a missing or null type gives false.
  // Index 0 gives the test id "submittedTripCard-0", and a missing index gives
  // "submittedTripCard-".
  return (
    <TripRequestCard
      item={item}
      onPress={() => onCardPress({ masterTripId, isSBT: requestType === 'SELF_BOOKING' })}
      testID={`submittedTripCard-${index ?? ''}`}
      style={styles.card}
      badges
      countColor={Color.TWILIGHT_BLUE}
      marker={<TripStatus statusObj={status} />}
      bell={
        reminder ? (
          <FTouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={reminder.name ?? undefined}
            onPress={remind}
          >
            <Bell />
          </FTouchableOpacity>
        ) : null
      }
      footer={
        <View style={styles.footer}>
          {actions
            .filter(({ type }) => type !== SEND_REMINDER)
            .map(({ type, name }, position) => (
              <CardText
                key={position}
                color={type === 'MODIFY_OR_CANCEL' ? Color.PASTEL_RED : Color.DODGER_BLUE}
              >
                {name}
              </CardText>
            ))}
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  card: { marginBottom: 16 },
  // Puts the first action at the right end.
  footer: { flexDirection: 'row-reverse', justifyContent: 'space-between', gap: 12 },
});
