import { type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { FTouchableOpacity } from '../button/FTouchableOpacity';
import { CardText } from '../corporate/CardText';
import { Cross, Edit, Trash } from '../icons/actions';
import { Refund, Reschedule } from '../icons/arrows';
import { Color } from '../theme/color';
import { entriesOf } from '../utils/records';
import { InsetSeparator } from './parts/InsetSeparator';
import { type SubTripAction } from './types';

const SMALL = { width: 16, height: 16 };

interface Look {
  icon: ReactElement;
  color: string;
}

const change = (isDisabled: boolean): Look => ({
  icon: <Reschedule {...SMALL} stroke={isDisabled ? Color.GREY_5 : undefined} />,
  color: isDisabled ? Color.GREY_5 : Color.DODGER_BLUE,
});

/**
 * The look of each action in the bar, by the action's type. The bar does not show other actions.
 */
const BottomBarActions: Partial<Record<string, (isDisabled: boolean) => Look>> = {
  CANCEL: () => ({
    icon: <Cross {...SMALL} stroke={Color.PASTEL_RED} />,
    color: Color.PASTEL_RED,
  }),
  RESCHEDULE: change,
  MODIFY: change,
  EDIT: () => ({ icon: <Edit />, color: Color.DODGER_BLUE }),
  REMOVE: () => ({ icon: <Trash {...SMALL} strokeWidth={1.5} />, color: Color.PASTEL_RED }),
  REFUND_STATUS: () => ({ icon: <Refund />, color: Color.DODGER_BLUE }),
};

/** True if the bar shows at least one action. */
export const isBarVisible = (actions?: SubTripAction[] | null, disabled?: boolean) =>
  !disabled && entriesOf(actions).some(({ type }) => BottomBarActions[type]);

interface ActionsInItineraryProps {
  actions?: SubTripAction[] | null;
  onActionPress?(action: SubTripAction): void;
  actionDisabled?: boolean;
  hideSeperator?: boolean;
}

/** The links at the bottom of a leg's card. The first action is at the right end. */
export function ActionsInItinerary({
  actions,
  onActionPress,
  actionDisabled,
  hideSeperator,
}: ActionsInItineraryProps) {
  if (!isBarVisible(actions, actionDisabled)) return null;
  return (
    <>
      {hideSeperator ? null : <InsetSeparator />}
      <View style={styles.bar}>
        {entriesOf(actions)
          .reverse()
          .map((action, index) => (
            <ActionsUI key={index} action={action} onActionPress={onActionPress} />
          ))}
      </View>
    </>
  );
}

type ActionsUIProps = Pick<ActionsInItineraryProps, 'onActionPress'> & { action: SubTripAction };

function ActionsUI({ action, onActionPress }: ActionsUIProps) {
  const { type, name, disabled } = action;
  const look = BottomBarActions[type]?.(Boolean(disabled));
  if (!look) return null;
  return (
    <FTouchableOpacity
      accessibilityRole="button"
      testID={`actionItinerary:${type}`}
      onPress={() => onActionPress?.(action)}
      style={styles.action}
    >
      {look.icon}
      <CardText greyedOut={false} color={look.color} style={styles.shrinks}>
        {name}
      </CardText>
    </FTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    gap: 20,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderBottomLeftRadius: 12,
    borderBottomRightRadius: 12,
  },
  action: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 4 },
  shrinks: { flexShrink: 1 },
});
