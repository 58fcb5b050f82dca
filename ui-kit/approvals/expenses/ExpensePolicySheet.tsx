import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { CardText } from '../../corporate/CardText';
import { SheetScrollView } from '../../corporate/sheetLists';
import { Strings } from '../../strings/corporate';
import { Color } from '../../theme/color';
import { useDialogBoxStyle } from '../../utils/layout';
import { formattedPrice } from '../../utils/money';
import { entriesOf } from '../../utils/records';

const texts = Strings.createExpense;

interface PolicyLimitRow {
  /** The kind of expense. */
  value: string;
  /**
   * The highest amounts in rupees: `expenseLimit` with a receipt, `noReceiptLimit` without a
   * receipt.
   */
  expenseLimit?: number | null;
  noReceiptLimit?: number | null;
  /**
   * `entitlementAmount` is the rate in rupees per kilometre. `maxTravelLimit` is the longest
   * distance in kilometres.
   */
  entitlementAmount?: number | null;
  maxTravelLimit?: number | null;
}

interface ExpensePolicySheetProps {
  tableData: PolicyLimitRow[];
  /** True if the table shows the limits for mileage claims. */
  isMileageEntitlement?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A table with the highest amounts that the company pays back. */
export function ExpensePolicySheet({
  tableData,
  isMileageEntitlement,
  style,
}: ExpensePolicySheetProps) {
  const boxStyle = useDialogBoxStyle(0.7);
  const { heads, limitsOf } = isMileageEntitlement ? mileage : general;
  return (
    <View style={[styles.sheet, boxStyle, style]}>
      <CardText type="medium" size={16} role="heading" style={styles.heading}>
        {texts.expensePolicy}
      </CardText>
      <SheetScrollView style={styles.scroller}>
        <View style={styles.table}>
          <Row cells={[texts.category, ...heads]} isHead />
          {entriesOf(tableData).map((row, index) => (
            <Row key={index} cells={[row.value, ...limitsOf(row)]} />
          ))}
        </View>
      </SheetScrollView>
    </View>
  );
}

/**
 * Returns a dash if the limit is missing. A limit of 0 is shown as a number, because it is a real
 * limit.
 */
const shown = (limit: number | null | undefined, show: (limit: number) => string | number) =>
  limit == null ? '-' : show(limit);

const general = {
  heads: [texts.expenseLimit, texts.receiptLimit],
  limitsOf: ({ expenseLimit, noReceiptLimit }: PolicyLimitRow) => [
    shown(expenseLimit, formattedPrice),
    shown(noReceiptLimit, formattedPrice),
  ],
};

const mileage = {
  heads: [texts.amountPerKm, texts.maxLimit],
  limitsOf: ({ entitlementAmount, maxTravelLimit }: PolicyLimitRow) => [
    shown(entitlementAmount, (amount) => `${Strings.rupee}${amount}${texts.perKm}`),
    shown(maxTravelLimit, (distance) => `${distance}${texts.km}`),
  ],
};

const Row = ({ cells, isHead }: { cells: (string | number)[]; isHead?: boolean }) => (
  <View style={styles.row}>
    {cells.map((cell, index) => (
      <View
        key={index}
        style={[styles.cell, index === 0 && styles.category, isHead && styles.head]}
      >
        <CardText type={isHead ? 'medium' : 'regular'}>{cell}</CardText>
      </View>
    ))}
  </View>
);

const border = { borderWidth: 0.5, borderColor: Color.PALE_GREY_THREE } as const;

const styles = StyleSheet.create({
  sheet: { paddingHorizontal: 16, paddingBottom: 16, backgroundColor: Color.WHITE },
  heading: { marginVertical: 24 },
  scroller: { flexGrow: 0 },
  table: { ...border, borderRadius: 2 },
  row: { flexDirection: 'row' },
  cell: { ...border, flex: 1, padding: 8 },
  // This column is wider than the other columns, because names are longer than amounts.
  category: { flex: 1.3 },
  head: { backgroundColor: Color.WHITE_SMOKE_2 },
});
