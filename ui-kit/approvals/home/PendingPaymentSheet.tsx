/*
 * Presents pending payments in a sheet, with a line of text for the deadline of one payment.
 * `PagedCards` passes a payment to the child function, which hands it to `Timer`, while the cards
 * come from the same hook as in the carousel. `CardDots` is separate from that flow: it keeps its
 * own active index, which its owner changes through a ref.
 */
import { useImperativeHandle, useState, type Ref } from 'react';
import {
  LayoutAnimation,
  StyleSheet,
  View,
  type ColorValue,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { CardText } from '../../corporate/CardText';
import { Strings } from '../../strings/corporate';
import { Specs } from '../../text/fonts';
import { Color } from '../../theme/color';
import { entriesOf } from '../../utils/records';
import { PagedCards } from '../parts/PagedCards';
import { type PaymentRequest } from '../types';
import { keyOfPayment, usePaymentCards } from './PendingPaymentCarousel';

interface PendingPaymentSheetProps {
  /**
   * May be null or undefined. The sheet then shows no counter.
   */
  paymentRequests?: PaymentRequest[] | null;
  onPressPayment: (masterTripId: string) => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * Shows the trips that still have to be paid, and the payment deadline of the trip that is in view.
 */
export function PendingPaymentSheet({
  paymentRequests,
  onPressPayment,
  style,
}: PendingPaymentSheetProps) {
  return (
    <PagedCards
      inSheet
      title={Strings.paymentPending}
      titleStyle={styles.title}
      counterColor={Color.GREY_PURPLE}
      data={paymentRequests}
      keyOf={keyOfPayment}
      renderItem={usePaymentCards(onPressPayment)}
      style={[styles.sheet, style]}
    >
      {(payment) => <Timer payment={payment} />}
    </PagedCards>
  );
}

/**
 * Draws its text element even without a payment, so that the space reserved by `styles.deadline`
 * remains.
 */
function Timer({ payment }: { payment?: PaymentRequest }) {
  // The fallback object covers both a missing payment and a payment without a deadline. `key` and
  // `value` are then undefined and the text is empty.
  const { key, value } = payment?.deadLine ?? {};
  return (
    <CardText style={styles.deadline}>
      {key ? <CardText type="medium">{`${key} `}</CardText> : null}
      {value}
    </CardText>
  );
}

interface CardDotsProps {
  /**
   * The owner moves the active dot through this handle, so a change of page renders the dots
   * without rendering the owner.
   */
  ref?: Ref<{ setIndex(index: number): void }>;
  /**
   * The entries themselves are not read. They only determine how many dots there are.
   */
  data: unknown[];
  containerStyle?: StyleProp<ViewStyle>;
  /** Colour of the active dot. */
  dotColor?: ColorValue;
}

/** One dot for each card of a list. */
export function CardDots({ ref, data, containerStyle, dotColor }: CardDotsProps) {
  // Starts at the first dot and is not adjusted when `data` changes. An index beyond the last dot
  // leaves none active.
  const [active, setActive] = useState(0);
  useImperativeHandle(
    ref,
    () => ({
      setIndex(index) {
        // Must come before `setActive`, because it applies to the next layout change: the old dot
        // shrinking from 7 to 5 and the new one growing.
        LayoutAnimation.configureNext(LayoutAnimation.Presets.spring);
        setActive(index);
      },
    }),
    [],
  );
  return (
    <View style={[styles.dots, containerStyle]}>
      {entriesOf(data).map((_, index) => (
        <View
          key={index}
          style={[styles.dot, index === active && [styles.active, { backgroundColor: dotColor }]]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { paddingTop: 16, paddingBottom: 8 },
  title: { ...Specs.medium, fontSize: 18, lineHeight: 24 },
  // In browsers an empty text has no height. Without `minHeight`, the cards would move when the
  // text is empty.
  deadline: { margin: 16, minHeight: 20, lineHeight: 20 },
  dots: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  dot: {
    width: 5,
    height: 5,
    borderRadius: 3,
    marginHorizontal: 3,
    backgroundColor: Color.GREY_7,
  },
  active: { width: 7, height: 7, borderRadius: 4 },
});
