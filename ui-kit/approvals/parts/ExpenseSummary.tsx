import { type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardText } from '../../corporate/CardText';
import { OutOfPolicyTag } from '../../corporate/OutOfPolicyTag';
import { ChevronRight } from '../../icons/arrows';
import { FImage } from '../../images/FImage';
import { GreyFilter } from '../../images/GreyFilter';
import { Color } from '../../theme/color';

type Text = string | null;

interface ExpenseSummaryProps {
  icon?: Text;
  type?: Text;
  typeColor?: string;
  /** More detail than the type, such as the name of the restaurant. */
  description?: Text;
  descriptionColor?: string;
  amount?: Text;
  outOfPolicy?: boolean | null;
  date?: Text;
  dateColor?: string;
  /** True to show an arrow, which tells the user that a press opens the expense. */
  chevron?: boolean;
  /** True for a rejected expense. */
  greyedOut?: boolean;
  /** Content below the texts, aligned with them. */
  children?: ReactNode;
}

/** Shows what the employee has paid for, the amount and the date. */
export function ExpenseSummary({
  icon,
  type,
  typeColor,
  description,
  descriptionColor = Color.BLUEY_GREY,
  amount,
  outOfPolicy,
  date,
  dateColor = Color.BATTLESHIP_GREY_TWO,
  chevron,
  greyedOut = false,
  children,
}: ExpenseSummaryProps) {
  return (
    <View style={styles.summary}>
      <RenderExpenseIcon item={icon} greyedOut={greyedOut} />
      <View style={styles.details}>
        <View style={styles.lines}>
          <View style={styles.upper}>
            <View style={styles.texts}>
              <CardText size={14} color={typeColor} greyedOut={greyedOut}>
                {type}
              </CardText>
              <CardText color={descriptionColor}>{description}</CardText>
            </View>
            <CardText color={dateColor} style={styles.date}>
              {date}
            </CardText>
            {chevron ? (
              <ChevronRight width={18} height={18} stroke={Color.BATTLESHIP_GREY_TWO} />
            ) : null}
          </View>
          <View style={styles.amount}>
            <CardText type="medium" size={14} greyedOut={greyedOut}>
              {amount}
            </CardText>
            {outOfPolicy ? <OutOfPolicyTag /> : null}
          </View>
        </View>
        {children}
      </View>
    </View>
  );
}

/** The icon of an expense. If the expense has no icon, the space for it stays empty. */
function RenderExpenseIcon({ item, greyedOut }: { item?: Text; greyedOut: boolean }) {
  return (
    <View style={styles.icon}>
      {item ? (
        <GreyFilter greyedOut={greyedOut}>
          <FImage source={{ uri: item }} resizeMode="contain" style={styles.icon} />
        </GreyFilter>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  summary: { flex: 1, flexDirection: 'row', gap: 16 },
  details: { flex: 1, gap: 8 },
  upper: { flexDirection: 'row' },
  lines: { gap: 4 },
  texts: { flex: 1, gap: 4 },
  amount: { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', gap: 8 },
  date: { maxWidth: '50%', marginLeft: 8, lineHeight: 18 },
  icon: { width: 40, height: 40, borderRadius: 8 },
});
