import { SubTripCommonActions } from '../../enums/published';
import { ActionsInItinerary, isBarVisible } from '../ActionsInItinerary';
import { InfoBox } from '../InfoBox';
import { isActionEnabled } from '../rules';
import { type ItineraryCardProps } from '../types';
import { InfoRow, PolicyRow } from './InfoRow';

interface LegRowsProps {
  card: ItineraryCardProps<unknown>;
  /**
   * Type of the row that says why the leg breaks the travel policy. False or undefined if there is
   * no such row.
   */
  policy?: 'BusPolicy' | 'FlightPolicy' | 'HotelPolicy' | false;
  /** True to show cancellation or modification charges in the same row as the remarks. */
  withCharges?: boolean;
  /** True to grey out the notification. By default it is grey if the card is greyed out. */
  noticeGreyedOut?: boolean;
  /** Types of two actions: `view` shows the shortlist, `pick` asks the user to make a shortlist. */
  shortlist?: { view: string; pick: string };
}

/** The rows below the upper part of a leg's card. All cards have them in the same order. */
export function LegRows({
  card,
  policy,
  withCharges,
  noticeGreyedOut = card.reduceOpacity,
  shortlist,
}: LegRowsProps) {
  const { actions, actionDisabled, onActionPress, onSubTripInfoPress, showInfo } = card;
  const { notificationText } = card;
  const viewed = shortlist && isActionEnabled(actions, shortlist.view);
  const asked = shortlist && isActionEnabled(actions, shortlist.pick);
  const shortlisted = showInfo ? (viewed ?? asked) : undefined;
  return (
    <>
      {policy ? (
        <PolicyRow
          type={policy}
          reasons={card.outOfPolicyReasons}
          onSubTripInfoPress={onSubTripInfoPress}
        />
      ) : null}
      <RemarksRow card={card} withCharges={withCharges} />
      {showInfo && notificationText ? (
        <InfoRow
          type="NotificationText"
          payload={{ greyedOut: noticeGreyedOut, notificationText }}
          hideDropDown
        />
      ) : null}
      {shortlisted ? (
        <InfoBox
          isAlert={Boolean(asked)}
          showChevron={Boolean(asked)}
          text={viewed?.name || asked?.name}
          actionsVisible={isBarVisible(actions, actionDisabled)}
          onPress={() => onActionPress?.(shortlisted)}
        />
      ) : null}
      <ActionsInItinerary
        actions={actions}
        actionDisabled={actionDisabled}
        onActionPress={onActionPress}
        hideSeperator={Boolean(shortlisted)}
      />
    </>
  );
}

function RemarksRow({ card, withCharges }: Pick<LegRowsProps, 'card' | 'withCharges'>) {
  const { remarks, actions, reduceOpacity: greyedOut, onSubTripInfoPress } = card;
  const charges = withCharges
    ? {
        modificationCharges: card.modificationCharges,
        cancellationCharges: card.cancellationCharges,
      }
    : {};
  const type = charges.cancellationCharges
    ? 'CancellationCharges'
    : charges.modificationCharges
      ? 'ModificationCharges'
      : 'Remarks';
  const areRemarksAllowed = isActionEnabled(actions, SubTripCommonActions.VIEW_REMARKS);
  if (type === 'Remarks' && !(areRemarksAllowed && remarks)) return null;
  return (
    <InfoRow
      type={type}
      title={remarks?.title}
      payload={{ greyedOut, remarks, ...charges }}
      onSubTripInfoPress={onSubTripInfoPress}
      hideDropDown={!remarks}
    />
  );
}
