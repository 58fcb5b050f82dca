/*
 * Turns the actions offered for a request into the approver's buttons. The action list is reduced
 * to three flags, and together with `isSubTripSoldOut` they choose between two layouts: a single
 * button that requests a modification, or a title row for the modification above a row with the
 * price, reject and approve. The component keeps no state; the handlers come from the caller.
 */
import { StyleSheet, View } from 'react-native';
import { type PressHandler } from '../../button/types';
import { OutlinedButton, RoundButton } from '../../corporate/buttons';
import { TitleRow } from '../../corporate/TitleRow';
import { named } from '../../enums/named';
import { isActionEnabled } from '../../itinerary/rules';
import { type SubTripAction } from '../../itinerary/types';
import { Strings } from '../../strings/corporate';
import { Color } from '../../theme/color';
import { actionButton, ButtonRow, GreyBand, type Amount } from '../parts/ButtonRow';
import { MessageStrip } from '../parts/MessageStrip';
import { type ActionMessage } from '../types';

/** What an approver can do with a request. */
export const MANAGER_ACTIONS = named('APPROVE', 'DENY', 'REQUEST_MODIFICATION', 'VIEW_DETAILS');

interface ManagerActionsProps {
  /** The buttons depend on the types "APPROVE", "DENY" and "REQUEST_MODIFICATION". */
  actions?: SubTripAction[] | null;
  /**
   * Appears only if at least one of the three actions is offered.
   */
  msg?: ActionMessage | null;
  /** If true, the approver can only request a modification. */
  isSubTripSoldOut?: boolean;
  /** The price, already formatted. */
  amount?: Amount;
  /**
   * Serves both layouts: the link in the title row and the single button of a sold-out trip.
   */
  onRequestModificationPress?: PressHandler;
  onRejectPress?: PressHandler;
  onApprovePress?: PressHandler;
  /**
   * Given to the whole bar and also to the title row, so a lookup by this id can find more than
   * one element.
   */
  testId?: string;
}

/** The buttons below a request, for the person who has to approve it. */
export function ManagerActions({
  actions,
  msg,
  isSubTripSoldOut,
  amount,
  onRequestModificationPress,
  onRejectPress,
  onApprovePress,
  testId,
}: ManagerActionsProps) {
  // `VIEW_DETAILS` is not asked for here, so it has no effect on the bar.
  const offers = (type: string) => Boolean(isActionEnabled(actions, type));
  const canApprove = offers(MANAGER_ACTIONS.APPROVE);
  const canReject = offers(MANAGER_ACTIONS.DENY);
  const canRequestModification = offers(MANAGER_ACTIONS.REQUEST_MODIFICATION);

  // Bands and message take turns as separators. With a modification on offer and no message, the
  // order is band, title row, band, buttons. A message replaces the second band. A sold-out trip
  // has neither band nor title row, and its message gets a red icon.
  return (
    <View testID={testId} style={styles.bar}>
      {isSubTripSoldOut ? null : <GreyBand />}
      {canRequestModification && !isSubTripSoldOut ? (
        <>
          <TitleRow
            title={Strings.requestForModification}
            end={Strings.notify}
            onEndPress={(event) => onRequestModificationPress?.(event)}
            hitSlop={8}
            testID={testId}
            style={styles.modification}
          />
          {msg ? null : <GreyBand />}
        </>
      ) : null}
      {canApprove || canReject || canRequestModification ? (
        <>
          {msg ? (
            <MessageStrip
              msg={msg}
              iconColor={isSubTripSoldOut ? Color.PASTEL_RED : Color.DODGER_BLUE}
            />
          ) : null}
          {isSubTripSoldOut ? (
            <RoundButton
              label={Strings.requestModification}
              onPress={onRequestModificationPress}
              style={styles.alone}
            />
          ) : (
            <ButtonRow amount={amount}>
              {canReject ? (
                <OutlinedButton
                  label={Strings.reject}
                  color={Color.PASTEL_RED}
                  onPress={onRejectPress}
                  style={actionButton}
                />
              ) : null}
              {canApprove ? (
                <RoundButton
                  label={Strings.approve}
                  onPress={onApprovePress}
                  style={actionButton}
                />
              ) : null}
            </ButtonRow>
          )}
        </>
      ) : null}
    </View>
  );
}

/**
 * `alone` carries its own margin, because the single button stands outside `ButtonRow`.
 */
const styles = StyleSheet.create({
  bar: { backgroundColor: Color.WHITE },
  modification: { padding: 16 },
  alone: { margin: 16, borderRadius: 30 },
});
