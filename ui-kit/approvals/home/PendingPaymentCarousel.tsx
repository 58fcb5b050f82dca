/*
 * Shows pending payments as cards in a titled, paged row, each with a button to pay. The paging
 * itself is left to `PagedCards`; this code supplies the data, the key and the drawing of a card.
 * `usePaymentCards` and `keyOfPayment` are exported because the payment sheet shows the same cards
 * in another frame.
 */
import { useCallback } from 'react';
import {
  StyleSheet,
  View,
  type ListRenderItem,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { Button } from '../../button/Button';
import { cardFrame } from '../../corporate/cardFrame';
import { CardText } from '../../corporate/CardText';
import { Strings } from '../../strings/corporate';
import { Color } from '../../theme/color';
import { formattedPrice } from '../../utils/money';
import { joinWords } from '../../utils/words';
import { cardWidth, PagedCards } from '../parts/PagedCards';
import { type PaymentRequest } from '../types';

/**
 * Receives the trip's id, not the whole payment request.
 */
type OnPressPayment = (masterTripId: string) => void;

interface CardProps {
  paymentRequest: PaymentRequest;
  onPressPayment: OnPressPayment;
  /** Index of the card in its list. The test id contains the index. */
  index: number;
}

/** A trip that still has to be paid. */
function Card({ paymentRequest, onPressPayment, index }: CardProps) {
  // An empty `masterTripId` hides the id line, but the button still passes it on. The amount is
  // compared with null and not tested for truth, so an amount of 0 still shows a price and the tax
  // note.
  const { masterTripId, tripTitle, start, end, amount } = paymentRequest;
  return (
    <View testID={`PendingPaymentCarousel-${index}`} style={[cardFrame, styles.card]}>
      <View style={styles.trip}>
        {masterTripId ? (
          <CardText style={styles.id}>{`${Strings.tripId}${masterTripId}`}</CardText>
        ) : null}
        <CardText type="medium" size={14} style={styles.title}>
          {tripTitle}
        </CardText>
        <CardText>{joinWords([start, end])}</CardText>
      </View>
      <View>
        {amount == null ? null : (
          <>
            <CardText type="medium" size={16} style={styles.right}>
              {formattedPrice(amount)}
            </CardText>
            <CardText size={9} color={Color.BATTLESHIP_GREY_TWO} style={[styles.right, styles.tax]}>
              {Strings.inclGST}
            </CardText>
          </>
        )}
        <Button
          textFont="medium"
          textStyle={styles.label}
          onPress={() => onPressPayment(masterTripId)}
          style={styles.button}
        >
          {Strings.payNow}
        </Button>
      </View>
    </View>
  );
}

/** Returns a `renderItem` that changes only when `onPressPayment` changes. */
export function usePaymentCards(onPressPayment: OnPressPayment) {
  // The result is only as stable as the callback. A caller that passes a new arrow function on
  // each render gets a new `renderItem` each time.
  return useCallback<ListRenderItem<PaymentRequest>>(
    ({ item, index }) => (
      <Card paymentRequest={item} onPressPayment={onPressPayment} index={index} />
    ),
    [onPressPayment],
  );
}

/**
 * The id has to be unique within a list, since two payments for one trip would share a key.
 * Defined outside the components, so it stays the same function between renders.
 */
export const keyOfPayment = ({ masterTripId }: PaymentRequest) => masterTripId;

interface PendingPaymentCarouselProps {
  paymentRequests: PaymentRequest[];
  onPressPayment: OnPressPayment;
  style?: StyleProp<ViewStyle>;
}

/**
 * `usePaymentCards` is a hook, although it is called inside the JSX. Keep that call unconditional,
 * for example when adding an early return for an empty list.
 */
export function PendingPaymentCarousel({
  paymentRequests,
  onPressPayment,
  style,
}: PendingPaymentCarouselProps) {
  return (
    <PagedCards
      title={Strings.pendingPayment}
      data={paymentRequests}
      keyOf={keyOfPayment}
      renderItem={usePaymentCards(onPressPayment)}
      style={style}
    />
  );
}

/**
 * The trip column may shrink, so a long title wraps while the price and the button keep their
 * width.
 */
const styles = StyleSheet.create({
  card: {
    width: cardWidth,
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 16,
    padding: 16,
  },
  trip: { flexShrink: 1 },
  id: { marginBottom: 12 },
  title: { marginBottom: 8 },
  right: { textAlign: 'right' },
  tax: { marginBottom: 8 },
  button: { paddingVertical: 8, paddingHorizontal: 16 },
  label: { fontSize: 12, color: Color.TWILIGHT_BLUE },
});
