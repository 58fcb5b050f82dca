import { StyleSheet, View } from 'react-native';
import { FTouchableOpacity } from '../button/FTouchableOpacity';
import { CardText } from '../corporate/CardText';
import { Greyed } from '../corporate/greyed';
import { ChevronRight } from '../icons/arrows';
import { Info, Warning } from '../icons/status';
import { Strings } from '../strings/corporate';
import { Color } from '../theme/color';
import { formattedPrice } from '../utils/money';
import { type InfoRowType, type OnSubTripInfoPress, type SubTripInfoDetails } from './types';

interface InfoRowPayload extends Omit<SubTripInfoDetails, 'title'> {
  greyedOut?: boolean;
  notificationText?: string | null;
}

export interface SubTripInfoProps {
  type?: InfoRowType;
  title?: string | null;
  payload?: InfoRowPayload;
  onSubTripInfoPress?: OnSubTripInfoPress;
  hideDropDown?: boolean;
}

/**
 * A row with one piece of information about a leg. The app can open a sheet with more details when
 * the user presses the row.
 */
export function SubTripInfoComponent({
  type = '' as InfoRowType,
  title = '',
  payload = {},
  onSubTripInfoPress,
  hideDropDown,
}: SubTripInfoProps) {
  const { greyedOut = false, notificationText, reasonsList, ...details } = payload;
  const isNotice = type === 'NotificationText';

  function report() {
    if (greyedOut) return;
    onSubTripInfoPress?.(type, { title, ...details, reasonsList: reasonsList ?? [] });
  }

  return (
    <Greyed value={greyedOut}>
      <FTouchableOpacity
        accessibilityRole={isNotice ? undefined : 'button'}
        testID={`subTripInfo_${type}`}
        onPress={report}
        focusable={!isNotice}
        style={styles.row}
      >
        <Content type={type} title={title} payload={payload} />
        {hideDropDown ? null : (
          <ChevronRight width={16} height={16} stroke={greyedOut ? Color.BLUEY_GREY : Color.DARK} />
        )}
      </FTouchableOpacity>
    </Greyed>
  );
}

function Content({ type, title, payload = {} }: SubTripInfoProps) {
  const { greyedOut, cancellationCharges, modificationCharges, cheaperFare } = payload;
  switch (type) {
    case 'CancellationCharges':
      return <Charges label={Strings.includeCancellationCharge} amount={cancellationCharges} />;
    case 'ModificationCharges':
      return <Charges label={Strings.includeModificationCharge} amount={modificationCharges} />;
    case 'CheaperFare':
      return (
        <View style={styles.content}>
          <Warning stroke={greyedOut ? Color.BLUEY_GREY : Color.PASTEL_RED} />
          <CardText style={styles.text}>
            {Strings.flightCheaperBy}
            <CardText type="medium">{formattedPrice(cheaperFare)}</CardText>
            {Strings.notSelected}
          </CardText>
        </View>
      );
    case 'NotificationText':
      return (
        // Catches presses, so that they do not reach the row.
        <FTouchableOpacity focusable={false} style={styles.content}>
          <Info width={16} height={16} stroke={greyedOut ? Color.BLUEY_GREY : Color.DODGER_BLUE} />
          <CardText style={styles.text}>{payload.notificationText}</CardText>
        </FTouchableOpacity>
      );
    default:
      return <CardText style={styles.text}>{title}</CardText>;
  }
}

function Charges({ label, amount }: { label: string; amount?: string | null }) {
  return (
    <CardText style={styles.text}>
      {label} <CardText type="medium">{amount}</CardText>
    </CardText>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 12,
    paddingHorizontal: 16,
  },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flex: 1 },
});
