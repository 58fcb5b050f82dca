import { convertPriceToLocaleString } from './text';

// The server sends the first value with this spelling mistake.
const fullPayments = ['FULL_PAYEMNT_WITH_WAIVER', 'FULL_LINK_NO_WAIVER'];

/** The text on the button that pays a payment link, and the texts next to this button. */
export function getPaymentTypeLabels(linkType: string, amount: number, remainingAmount?: number) {
  const price = convertPriceToLocaleString(amount);
  if (fullPayments.includes(linkType)) {
    return {
      heading: `Pay ₹${price}`,
      description: 'and travel cashless',
      buttonLabel: 'Full Pay',
    };
  }
  const balance =
    remainingAmount === undefined
      ? 'the balance'
      : `balance ₹${convertPriceToLocaleString(remainingAmount)}`;
  return {
    heading: `Pay only ₹${price}`,
    description: `and pay ${balance} at the hotel`,
    buttonLabel: 'Part Pay',
  };
}
