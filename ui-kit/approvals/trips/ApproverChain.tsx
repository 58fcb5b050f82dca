/*
 * Draws a request's approvers as a vertical chain, with a ring beside each person and dashed lines
 * between the rings. `ApproverChain` decides whether the entries are visible and hands each record
 * to `Indicator`, which turns the status into colours and an icon, and to `Approver`, which prints
 * the texts. The statuses' appearance comes from the table `looks`. The only state is whether the
 * chain has been unfolded, and nothing folds it again.
 */
import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { FTouchableOpacity } from '../../button/FTouchableOpacity';
import { CardText } from '../../corporate/CardText';
import { TitleRow } from '../../corporate/TitleRow';
import { MANAGER_APPROVAL_STATUS } from '../../enums/published';
import { Check, Cross } from '../../icons/actions';
import { type Icon } from '../../icons/icon';
import { DashedLine } from '../../separators/DashedLine';
import { Strings } from '../../strings/corporate';
import { Color } from '../../theme/color';
import { entriesOf } from '../../utils/records';
import { type ApproverRecord } from '../types';
import { ExpenseStatus, type ExpenseStatusProps } from './ExpenseStatus';

/**
 * These values serve as the keys of `looks`, so they must equal the statuses in the approver
 * records.
 */
const { approvalPending, approved, modificationRequested, rejected } = MANAGER_APPROVAL_STATUS;

interface Look {
  /**
   * Colours the ring, its icon or dot, and the line below, unless `Indicator` overrides it for a
   * waiting approver.
   */
  color: string;
  /** An icon for people who cannot tell the colours apart. */
  sign?: Icon;
  /**
   * Read out by screen readers in place of the ring.
   */
  name?: string;
}

/**
 * `Partial` makes the type checker treat each lookup as possibly undefined, so a status that has
 * no entry must be handled.
 */
const looks: Partial<Record<string, Look>> = {
  [approvalPending]: { color: Color.GREY_5, name: Strings.approvalPending },
  [approved]: { color: Color.DARK_SEA_FOAM, sign: Check, name: Strings.approved },
  [modificationRequested]: { color: Color.DEEP_SAFFRON, name: Strings.modificationRequested },
  [rejected]: { color: Color.PASTEL_RED, sign: Cross, name: Strings.rejected },
};

interface ApproverChainProps {
  data?: ApproverRecord[] | null;
  title?: string | null;
  /**
   * Shown in the title row, so it needs a `title` to appear.
   */
  statusObj?: ExpenseStatusProps['statusObj'] | null;
  /** Hides the approvers until the user presses "View" in the title row. */
  showViewButton?: boolean;
  /**
   * Called when the user presses "View", in addition to the unfolding that the component does
   * itself.
   */
  onViewPress?: () => void;
  /**
   * Leaves out the rings and the lines; the texts stay.
   */
  hideApprovalIndicator?: boolean;
  /** True to use smaller texts. */
  inItinerary?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The people who have to approve a request, in order, and what they have decided so far. */
export function ApproverChain({
  data: given,
  title,
  statusObj,
  showViewButton,
  onViewPress,
  hideApprovalIndicator,
  inItinerary,
  style,
}: ApproverChainProps) {
  const data = entriesOf(given);
  // The initial value counts at mounting only. If `showViewButton` goes from true to false and
  // back, the chain is shown in between and then folded again, unless the user has pressed "View".
  const [wasUnfolded, setUnfolded] = useState(!showViewButton);
  // If there is no "View" button, always show the approvers, because the user could not unfold
  // them.
  const isUnfolded = wasUnfolded || !showViewButton;

  // Once the state is true the button is no longer drawn, so the chain stays open until the
  // component is unmounted.
  function unfold() {
    setUnfolded(true);
    onViewPress?.();
  }

  return (
    <View style={style}>
      {title ? (
        <TitleRow
          title={title}
          end={
            <>
              {statusObj ? <ExpenseStatus statusObj={statusObj} /> : null}
              {showViewButton && !isUnfolded ? (
                <FTouchableOpacity
                  accessibilityRole="button"
                  onPress={unfold}
                  hitSlop={{ top: 8, bottom: 8, left: 10, right: 5 }}
                >
                  <CardText type="medium" color={Color.DODGER_BLUE}>
                    {Strings.view}
                  </CardText>
                </FTouchableOpacity>
              ) : null}
            </>
          }
        />
      ) : null}
      {isUnfolded
        ? data.map((approver, index) => (
            <View key={index} style={styles.entry}>
              {hideApprovalIndicator ? null : (
                <Indicator approver={approver} isLast={index === data.length - 1} />
              )}
              <Approver approver={approver} inItinerary={inItinerary} />
            </View>
          ))
        : null}
    </View>
  );
}

interface IndicatorProps {
  approver: ApproverRecord;
  /**
   * The last approver has no ring below, so the line is left out.
   */
  isLast: boolean;
}

/**
 * A ring for one approver, and the line to the next approver's ring. The ring is filled once the
 * approver has decided.
 */
function Indicator({ approver: { status, waiting }, isLast }: IndicatorProps) {
  // A status without an entry in `looks` gets a dark ring with a dark dot. It has no name, so the
  // ring is not exposed as an image to screen readers.
  const { color, sign: Sign, name }: Look = looks[status ?? ''] ?? { color: Color.DARK };
  // A pending ring has a white dot and so looks empty. If the approver is also `waiting`, the ring
  // turns green while its line stays grey; otherwise both are grey. For other statuses `waiting`
  // changes the line alone.
  const isPending = status === approvalPending;
  return (
    <>
      {isLast ? null : (
        <View style={styles.line}>
          <DashedLine dashSize={3} dashWidth={1} dashColor={waiting ? Color.GREY_5 : color} />
        </View>
      )}
      <View
        accessible={Boolean(name)}
        role={name ? 'img' : undefined}
        aria-label={name}
        style={[styles.ring, { borderColor: isPending && waiting ? Color.DARK_SEA_FOAM : color }]}
      >
        {Sign ? (
          <Sign width={12} height={12} stroke={color} />
        ) : (
          <View style={[styles.dot, { backgroundColor: isPending ? Color.WHITE : color }]} />
        )}
      </View>
    </>
  );
}

type ApproverProps = Pick<ApproverChainProps, 'inItinerary'> & { approver: ApproverRecord };

/**
 * `primaryText` comes before `managerName`, and `||` makes an empty text fall back as well. The
 * lines below the name appear only if their values exist.
 */
function Approver({ approver, inItinerary }: ApproverProps) {
  // A delegate without a name still gets the heading, but then the designation is dropped, since
  // it is printed in brackets after the name.
  const { designation, timeOfStatusUpdate, delegatedApprover: delegate } = approver;
  // Applies to the name and the designation. The time and the delegate's texts keep the default
  // size of `CardText`.
  const size = inItinerary ? 12 : 14;
  return (
    <View style={styles.texts}>
      <CardText type="medium" size={size} numberOfLines={1}>
        {approver.primaryText || approver.managerName}
      </CardText>
      {designation ? (
        <CardText
          size={size}
          color={inItinerary ? Color.DARK : Color.GREY_PURPLE}
          numberOfLines={1}
        >
          {designation}
        </CardText>
      ) : null}
      {timeOfStatusUpdate ? (
        <CardText color={Color.GREY_PURPLE} numberOfLines={1}>
          {timeOfStatusUpdate}
        </CardText>
      ) : null}
      {delegate ? (
        <View style={styles.delegate}>
          <CardText type="medium">{Strings.delegatedApprover}</CardText>
          {delegate.name ? (
            <CardText>
              {delegate.name}
              {delegate.designation ? (
                <CardText color={Color.GREY_PURPLE}>{` (${delegate.designation})`}</CardText>
              ) : null}
            </CardText>
          ) : null}
        </View>
      ) : null}
    </View>
  );
}

/**
 * The numbers of `line` depend on the other styles. Its left edge is half the ring's width minus
 * half the dash width: 8 - 0.5 = 7.5. It starts 2 below the ring of height 16. It ends 18 below
 * its entry, which is the margin of 16 plus 2 inside the next ring, so a change of `marginTop` or
 * of the ring's size must be carried over.
 */
const styles = StyleSheet.create({
  entry: { flexDirection: 'row', gap: 12, marginTop: 16 },
  // The line reaches down to the next ring. That ring covers the end of the line.
  line: { position: 'absolute', top: 18, bottom: -18, left: 7.5 },
  ring: {
    width: 16,
    height: 16,
    borderRadius: 8,
    borderWidth: 1.5,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Color.WHITE,
  },
  dot: { width: 8, height: 8, borderRadius: 4 },
  texts: { flex: 1, gap: 2 },
  delegate: { marginTop: 6, padding: 8, gap: 2, borderRadius: 8, backgroundColor: '#F7F7F7' },
});
