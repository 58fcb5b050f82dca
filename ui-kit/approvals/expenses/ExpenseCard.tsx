/*
 * Draws one expense as a pressable row and defines the rejected check that the detail card shares.
 * The component takes its own props out first, then hands fields of the remaining expense to
 * `ExpenseSummary`. A receipt link with its own handler sits inside the row if `viewReceipt` is
 * truthy, so one row can hold two separate press targets.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { FTouchableOpacity } from '../../button/FTouchableOpacity';
import { type PressHandler } from '../../button/types';
import { cardRole } from '../../corporate/cardRole';
import { named } from '../../enums/named';
import { Color } from '../../theme/color';
import { ExpenseSummary } from '../parts/ExpenseSummary';
import { ReceiptLink } from '../parts/ReceiptLink';
import { type ExpenseDetail, type ExpenseItem } from '../types';

export const EXPENSE_CLAIM_STATUS = named('APPROVAL_PENDING', 'REJECTED');

/**
 * Needs nothing but `status`, so list items and detail data can both be passed. Without a status,
 * `undefined` is compared and the expense is not greyed out.
 */
export const isRejected = ({ status }: Pick<ExpenseDetail, 'status'>) =>
  status?.type === EXPENSE_CLAIM_STATUS.REJECTED;

interface ExpenseCardProps extends Omit<ExpenseItem, 'approverActionDisabled'> {
  /** True to draw a line below the row. */
  showSeparator?: boolean;
  style?: StyleProp<ViewStyle>;
  onPress?: PressHandler;
  onViewReceipt?: PressHandler;
}

/** An expense in a list, for the person who made it. */
export function ExpenseCard({
  showSeparator,
  style,
  onPress,
  onViewReceipt,
  ...expense
}: ExpenseCardProps) {
  // `viewReceipt` decides both the argument of `cardRole` and whether the link is drawn, so the
  // two uses must stay in step.
  const { viewReceipt, receiptCount } = expense;
  return (
    <FTouchableOpacity
      {...cardRole(Boolean(viewReceipt))}
      testID="expenseCard"
      onPress={onPress}
      style={[styles.row, showSeparator && styles.separated, style]}
    >
      <ExpenseSummary
        icon={expense.expenseIcon}
        type={expense.expenseType}
        description={expense.title}
        amount={expense.amount}
        outOfPolicy={expense.outOfPolicy}
        date={expense.date}
        greyedOut={isRejected(expense)}
        chevron
      >
        {viewReceipt ? (
          <ReceiptLink count={receiptCount} onPress={onViewReceipt} testID="viewReceipt" />
        ) : null}
      </ExpenseSummary>
    </FTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', padding: 16, backgroundColor: Color.WHITE },
  separated: { borderBottomWidth: 1, borderBottomColor: Color.VERY_LIGHT_PINK },
});
