/*
 * Turns the price data of a trip into a scrolling list of fee rows with an OK button below.
 * `getFeeSections` decides which rows exist and formats their amounts; `FeeSection` draws a group
 * of them and `FeeDetail` a single row. The total, the paid amount and the hotel's extra charges
 * are not part of those sections, so they are added here and formatted with `inRupees`.
 */
import { type ReactNode } from 'react';
import {
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { type PressHandler } from '../../button/types';
import { RoundButton } from '../../corporate/buttons';
import { CardText } from '../../corporate/CardText';
import { SheetScrollView } from '../../corporate/sheetLists';
import { Info } from '../../icons/status';
import { Separator } from '../../separators/Separator';
import { Strings } from '../../strings/corporate';
import { Color } from '../../theme/color';
import { entriesOf } from '../../utils/records';
import { type FeeRow, getFeeSections, inRupees, isGiven, type PriceBreakup } from './feeRows';

const texts = Strings.priceBreakup;

interface PriceBreakupSheetProps {
  data?: PriceBreakup | null;
  /**
   * Comes after the sheet's own style, so it can override the gap and padding.
   */
  containerStyle?: StyleProp<ViewStyle>;
  onOkPress?: PressHandler;
}

/** A list of all parts of a trip's price. */
export function PriceBreakupSheet({ data, containerStyle, onOkPress }: PriceBreakupSheetProps) {
  // This hook must stay above the early return, because React needs the same hooks in the same
  // order on each render. The limit is for the scrolling part alone: in a window 800 high it is
  // 400, and the title and button come on top of that.
  const maxHeight = useWindowDimensions().height * 0.5;
  if (!data) return null;
  // Sections are picked by position, so this line depends on the order in `getFeeSections`: flight
  // first, hotel second. A missing breakup still leaves an empty array in its place, which keeps
  // the positions fixed. The hotel section is taken out because the extra charges go inside it.
  const [flight = [], hotel = [], ...others] = getFeeSections(data);
  const extra = data.hotelBreakup?.extraCharges;
  return (
    <View style={[styles.sheet, containerStyle]}>
      <CardText type="medium" size={16} role="heading">
        {texts.title}
      </CardText>
      <SheetScrollView style={{ maxHeight }}>
        <FeeSection rows={flight} />
        <FeeSection rows={hotel}>
          {extra && entriesOf(extra.charges).length > 0 ? <ExtraCharges {...extra} /> : null}
        </FeeSection>
        {others.map((rows, index) => (
          <FeeSection key={index} rows={rows} />
        ))}
        {isGiven(data.grandTotal) ? (
          <FeeSection
            isTotal
            rows={[{ title: texts.totalAmount, amount: inRupees(data.grandTotal, true) }]}
          >
            {data.exclConvFeeMsg ? (
              <CardText size={10} color={Color.GREY_PURPLE}>
                {Strings.exclConvFeeMsg}
              </CardText>
            ) : null}
          </FeeSection>
        ) : null}
        {isGiven(data.paidAmount) ? (
          <View style={styles.section}>
            <FeeDetail title={texts.paidAmount} amount={inRupees(data.paidAmount)} />
          </View>
        ) : null}
      </SheetScrollView>
      <RoundButton label={Strings.ok} onPress={onOkPress} />
    </View>
  );
}

interface FeeSectionProps {
  rows: FeeRow[];
  isTotal?: boolean;
  children?: ReactNode;
}

/**
 * Without rows nothing appears, not even the children or the separator. The hotel's extra charges
 * still show up, because a hotel breakup gives three rows even if its amounts are missing.
 */
function FeeSection({ rows, isTotal, children }: FeeSectionProps) {
  if (rows.length === 0) return null;
  return (
    <>
      <View style={styles.section}>
        {rows.map((row, index) => (
          <FeeDetail key={index} {...row} isTotal={isTotal} />
        ))}
        {children}
      </View>
      <Separator />
    </>
  );
}

/**
 * The subtitle is nested in the title's text, so both wrap as one paragraph. An undefined amount
 * leaves the right side empty.
 */
function FeeDetail({ title, subtitle, amount, isTotal }: FeeRow & { isTotal?: boolean }) {
  const type = isTotal ? 'medium' : 'regular';
  return (
    <View style={styles.row}>
      <CardText size={14} type={type} style={styles.title}>
        {title}
        {subtitle ? <CardText color={Color.FORD_GRAY}> {subtitle}</CardText> : null}
      </CardText>
      <CardText size={14} type={type}>
        {amount}
      </CardText>
    </View>
  );
}

/**
 * `hotelBreakup` and `extraCharges` can each be null or undefined, so both levels are unwrapped.
 */
type ExtraChargesProps = NonNullable<NonNullable<PriceBreakup['hotelBreakup']>['extraCharges']>;

/**
 * Draws a box with the total at the top, one row per charge, and the surcharge text under a
 * separator if there is one. The total is taken from the data and not summed from the charges.
 */
function ExtraCharges({ title, totalAmount, charges, surcharge_Info }: ExtraChargesProps) {
  return (
    <View style={styles.extra}>
      <View style={styles.row}>
        <CardText style={styles.title}>{title}</CardText>
        <CardText>{inRupees(totalAmount)}</CardText>
      </View>
      {entriesOf(charges).map(({ description, amount }, index) => (
        <View key={index} style={styles.row}>
          <CardText color={Color.LIGHTER_GREY} style={styles.title}>
            {description}
          </CardText>
          <CardText>{inRupees(amount)}</CardText>
        </View>
      ))}
      {surcharge_Info ? (
        <>
          <Separator />
          <View style={styles.note}>
            <Info width={16} height={16} stroke={Color.GREY_PURPLE} />
            <CardText color={Color.LIGHTER_GREY} style={styles.title}>
              {surcharge_Info}
            </CardText>
          </View>
        </>
      ) : null}
    </View>
  );
}

/**
 * `flexShrink` on `title` makes a long text wrap instead of pushing the amount out of the row.
 */
const styles = StyleSheet.create({
  sheet: { gap: 12, padding: 16 },
  section: { gap: 8, paddingVertical: 12 },
  row: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between', gap: 16 },
  title: { flexShrink: 1 },
  extra: {
    gap: 8,
    padding: 12,
    marginHorizontal: 24,
    borderRadius: 8,
    backgroundColor: Color.ALICE_BLUE,
  },
  note: { flexDirection: 'row', gap: 8 },
});
