import { StyleSheet, View } from 'react-native';
import { FTouchableOpacity } from '../../button/FTouchableOpacity';
import { type PressHandler } from '../../button/types';
import { cardRole } from '../../corporate/cardRole';
import { Checkbox } from '../../forms/Checkbox';
import { Color } from '../../theme/color';
import { ExpenseSummary } from '../parts/ExpenseSummary';
import { ReceiptLink } from '../parts/ReceiptLink';
import { type ExpenseItem } from '../types';

interface ExpenseApprovalCardProps {
  item: ExpenseItem;
  index?: number;
  isSelected?: boolean;
  onPress?: PressHandler;
  onUploadReceipt?: PressHandler;
  /**
   * The card calls this handler even if the checkbox looks disabled. The caller decides what
   * happens.
   */
  _onPressCheckbox?: PressHandler;
}

/** An expense in a list, for the person who has to approve it. */
export function ExpenseApprovalCard({
  item,
  index,
  isSelected,
  onPress,
  onUploadReceipt,
  _onPressCheckbox,
}: ExpenseApprovalCardProps) {
  const { approverActionDisabled } = item;
  return (
    <View style={styles.row}>
      <FTouchableOpacity
        {...cardRole(true)}
        testID="viewRecieptExpenseApprovalCard"
        onPress={onPress}
        style={styles.touchable}
      >
        <View style={styles.details}>
          <ExpenseSummary
            icon={item.expenseIcon}
            type={item.expenseType}
            description={item.title}
            descriptionColor={Color.GREY_PURPLE}
            amount={item.amount}
            outOfPolicy={item.outOfPolicy}
            date={item.date}
            chevron
          >
            {item.viewReceipt ? (
              <ReceiptLink count={item.receiptCount} onPress={onUploadReceipt} />
            ) : null}
          </ExpenseSummary>
        </View>
        <FTouchableOpacity
          // A press next to the checkbox has the same effect as a press on the checkbox. Keyboards
          // and screen readers only reach the checkbox itself.
          accessible={false}
          focusable={false}
          onPress={_onPressCheckbox}
          style={[styles.selection, index === 1 && styles.rounded]}
        >
          <Checkbox
            accessibilityLabel={item.title ?? item.expenseType ?? undefined}
            isChecked={isSelected}
            toggleChecked={_onPressCheckbox}
            size={18}
            {...(approverActionDisabled && {
              activeBorderColor: Color.VERY_LIGHT_PINK_3,
              checkColor: Color.BATTLESHIP_GREY_TWO,
            })}
          />
        </FTouchableOpacity>
      </FTouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { paddingLeft: 16, backgroundColor: Color.WHITE },
  touchable: { flexDirection: 'row' },
  details: {
    width: '85%',
    flexDirection: 'row',
    paddingVertical: 16,
    paddingRight: 8,
    borderBottomWidth: 1,
    borderBottomColor: Color.VERY_LIGHT_PINK,
  },
  selection: {
    width: '15%',
    alignItems: 'flex-end',
    paddingVertical: 16,
    paddingRight: 16,
    backgroundColor: Color.PALE_GREY,
  },
  rounded: { borderTopLeftRadius: 8 },
});
