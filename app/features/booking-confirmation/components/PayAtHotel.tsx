import { Button, FText } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { PayButtonClicked } from '#/core/analytics';
import { Color, Strings, Utils } from '#/core/constants';
import { type PaymentLink } from '#/state/booking/types';
import { useAppDispatch, useAppSelector } from '#/state/store/hooks';
import { selectStoredDetail } from '../selectors';
import { callPayNowAfterPayAtHotel } from '../slice';

const texts = Strings.BOOKINGCONFIRMATION;

interface PayAtHotelProps {
  pendingPayment: PaymentLink[];
  isPayAtHotel: boolean;
}

/** Shows what the guest has paid or still has to pay, with a button for each payment link. */
export function PayAtHotel({ pendingPayment, isPayAtHotel }: PayAtHotelProps) {
  const { amountPaid, amountToBePaid } = useAppSelector(selectStoredDetail) ?? {};
  const isSettled = amountToBePaid === 0;
  const isDue = isPayAtHotel && !isSettled;
  const amount = isDue ? amountToBePaid : amountPaid;

  return (
    <View>
      {amount !== undefined && (
        <>
          <FText style={styles.label}>{isDue ? 'Payable at Hotel' : 'You Paid'}</FText>
          <FText weight={700} style={styles.amount}>
            {` ₹${Utils.convertPriceToLocaleString(Math.ceil(amount))}`}
          </FText>
        </>
      )}
      {!isSettled && !amountPaid && <FText style={styles.notice}>{texts.PAY_HOTEL_WARNING}</FText>}
      {!isSettled && pendingPayment.map((link) => <PayNowRow key={link.link} link={link} />)}
    </View>
  );
}

function PayNowRow({ link }: { link: PaymentLink }) {
  const dispatch = useAppDispatch();
  const { heading, description, buttonLabel } = Utils.getPaymentTypeLabels(
    link.linkType,
    link.amount,
    link.remainingAmount,
  );

  function pay() {
    const action = `${buttonLabel} clicked`;
    PayButtonClicked({ label: buttonLabel, action, pay_button_clicked: true });
    dispatch(callPayNowAfterPayAtHotel(link));
  }

  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <FText weight={700} style={styles.heading}>
          {heading}
        </FText>
        <FText style={styles.description}>{description}</FText>
      </View>
      <Button accessibilityLabel={`${buttonLabel}: ${heading}`} onPress={pay} style={styles.button}>
        {buttonLabel}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  label: { fontSize: 14, textAlign: 'center', color: Color.GREY_75 },
  amount: { fontSize: 24, textAlign: 'center', color: Color.BLACK_17 },
  notice: { marginTop: 8, fontSize: 12, textAlign: 'center', color: Color.LIGHT_RED },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 16 },
  texts: { flex: 1 },
  heading: { fontSize: 16, color: Color.BLACK_17 },
  description: { fontSize: 12, color: Color.GREY_75 },
  button: { minWidth: 104, paddingHorizontal: 16 },
});
