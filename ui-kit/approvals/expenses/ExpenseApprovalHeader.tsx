import { StyleSheet, View } from 'react-native';
import { CardText } from '../../corporate/CardText';
import { Strings } from '../../strings/corporate';
import { Color } from '../../theme/color';
import { formattedPrice } from '../../utils/money';
import { getPluralText } from '../../utils/words';

interface ExpenseApprovalHeaderProps {
  userDetails: {
    /** Number of claims. */
    total: number;
    month: string;
    /** Total amount of the claims in rupees. */
    amount: number;
  };
}

/** Shows how many claims a person has made in a month, and their total amount. */
export function ExpenseApprovalHeader({
  userDetails: { total, month, amount },
}: ExpenseApprovalHeaderProps) {
  return (
    <View style={styles.header}>
      <View style={styles.line}>
        <CardText>
          {Strings.total}
          <CardText type="medium">{total}</CardText>
          <CardText type="medium">{getPluralText(total, ` ${Strings.claim}`)}</CardText>
        </CardText>
        <CardText color={Color.CHARCOAL_GREY_TWO}>{month}</CardText>
      </View>
      <CardText type="medium" size={24}>
        {formattedPrice(amount)}
      </CardText>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { padding: 16, gap: 10, backgroundColor: Color.WHITE },
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
});
