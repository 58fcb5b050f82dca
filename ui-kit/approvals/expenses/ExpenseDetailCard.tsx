/*
 * Shows one expense in a framed card: a summary, and below it a button for the reasons why the
 * expense is out of policy. The summary is the same `ExpenseSummary` that the list row uses, here
 * with its own colours and without a chevron. The card itself has no press handler. Only the
 * button reacts to a press, and the caller decides what happens then.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { FTouchableOpacity } from '../../button/FTouchableOpacity';
import { type PressHandler } from '../../button/types';
import { cardFrame } from '../../corporate/cardFrame';
import { CardText } from '../../corporate/CardText';
import { ChevronRight } from '../../icons/arrows';
import { Separator } from '../../separators/Separator';
import { Strings } from '../../strings/corporate';
import { Color } from '../../theme/color';
import { ExpenseSummary } from '../parts/ExpenseSummary';
import { type ExpenseDetail } from '../types';
import { isRejected } from './ExpenseCard';

interface ExpenseDetailCardProps {
  data: ExpenseDetail;
  style?: StyleProp<ViewStyle>;
  onOutOfPolicyPress?: PressHandler;
}

/** The top of the page that shows one expense. */
export function ExpenseDetailCard({ data, style, onOutOfPolicyPress }: ExpenseDetailCardProps) {
  // An expense of the type 'Distance' is described by its `entitlementDetail`, the others by their
  // `name`. If the reasons are missing, not an array or an empty array, neither the separator nor
  // the button is drawn. The `outOfPolicy` flag goes to the summary only, so it does not bring up
  // the button.
  const { expenseType, outOfPolicyReasons } = data;
  return (
    <View style={[cardFrame, styles.card, style]}>
      <View style={styles.summary}>
        <ExpenseSummary
          icon={data.expenseIcon}
          type={expenseType}
          typeColor={Color.CHARCOAL_GREY_TWO}
          description={expenseType === 'Distance' ? data.entitlementDetail : data.name}
          amount={data.amount}
          outOfPolicy={data.outOfPolicy}
          date={data.expenseDate}
          dateColor={Color.BLUEY_GREY}
          greyedOut={isRejected(data)}
        />
      </View>
      {Array.isArray(outOfPolicyReasons) && outOfPolicyReasons.length > 0 ? (
        <>
          <Separator />
          <FTouchableOpacity
            accessibilityRole="button"
            onPress={onOutOfPolicyPress}
            style={styles.reasons}
          >
            <CardText>{Strings.outOfPolicyReasons}</CardText>
            <ChevronRight width={16} height={16} />
          </FTouchableOpacity>
        </>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: 16, marginHorizontal: 16 },
  summary: { flexDirection: 'row', padding: 16 },
  reasons: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 12,
    paddingHorizontal: 16,
  },
});
