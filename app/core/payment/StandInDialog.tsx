import { NetworkLayer } from '@tarvilo/base';
import { Button, FText } from '@tarvilo/ui-kit';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Color } from '#/lib/theme/color';
import { convertPriceToLocaleString } from '#/lib/utils/text';
import { AppModal } from '../components/AppModal';
import { type StandInPayment } from './standIn';
import { type GatewayReply } from './types';

const NO_ANSWER = 'The payment gateway does not answer. Please try again.';

/**
 * Replaces the payment gateway on a demo server, with a button for each possible result. It is a
 * dialog, because the full-screen loader covers the app during a payment.
 */
export default function StandInDialog({ payment }: { payment: StandInPayment }) {
  const { orderId, payer, end, fail } = payment;
  const [amount, setAmount] = useState<number>();
  const [notice, setNotice] = useState('');
  const [isPaying, setIsPaying] = useState(false);

  useEffect(() => {
    const service = `demo/gateway/order?order_id=${encodeURIComponent(orderId)}`;
    NetworkLayer.get<{ amount: number }>({ service }).then(
      (order) => setAmount(order.amount),
      () => setNotice(NO_ANSWER),
    );
  }, [orderId]);

  async function pay(finish: (reply: GatewayReply) => void) {
    setIsPaying(true);
    try {
      const data = { order_id: orderId };
      finish(await NetworkLayer.post<GatewayReply>({ service: 'demo/gateway/pay', data }));
    } catch {
      setNotice(NO_ANSWER);
      setIsPaying(false);
    }
  }

  const close = () => fail('PAYMENT_CANCELLED', 'The guest has closed the checkout');

  return (
    <AppModal transparent animationType="fade" onRequestClose={close}>
      <View style={styles.screen}>
        <View role="dialog" aria-label="Demo payment" style={styles.card}>
          <FText role="heading" weight={700} style={styles.title}>
            Demo payment
          </FText>
          <FText style={styles.text}>No money is taken. Choose how the payment ends.</FText>
          <FText weight={700} style={styles.amount}>
            {amount === undefined ? ' ' : `₹${convertPriceToLocaleString(amount)}`}
          </FText>
          <FText style={styles.text}>{`${payer.name}\n${payer.contact}\n${payer.email}`}</FText>
          {notice !== '' && (
            <FText role="alert" style={styles.notice}>
              {notice}
            </FText>
          )}
          <Button disabled={isPaying} onPress={() => pay(end)}>
            Pay
          </Button>
          <Button
            type="NO_COLOR"
            disabled={isPaying}
            onPress={() => pay((reply) => end(forge(reply)))}
          >
            Pay, wrong signature
          </Button>
          <Button
            type="NO_COLOR"
            onPress={() => fail('BAD_REQUEST_ERROR', 'The bank has declined the payment')}
          >
            Decline
          </Button>
          <Button type="NO_COLOR" onPress={() => end()}>
            Empty answer
          </Button>
          <Button type="NO_COLOR" onPress={close}>
            Close
          </Button>
        </View>
      </View>
    </AppModal>
  );
}

function forge({ razorpay_signature: signature, ...reply }: GatewayReply): GatewayReply {
  const last = signature.endsWith('0') ? '1' : '0';
  return { ...reply, razorpay_signature: signature.slice(0, -1) + last };
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    justifyContent: 'center',
    padding: 24,
    backgroundColor: Color.MODAL_TRANSPARENT,
  },
  card: { gap: 12, padding: 24, borderRadius: 16, backgroundColor: Color.WHITE },
  title: { fontSize: 18, textAlign: 'center' },
  text: { fontSize: 14, textAlign: 'center', color: Color.GREY_75 },
  amount: { fontSize: 24, textAlign: 'center' },
  notice: { fontSize: 14, textAlign: 'center', color: Color.PASTEL_RED },
});
