import { convertPriceToLocaleString } from './text';

// The first of them is spelt as the server spells it.
const fullPayments = ['FULL_PAYEMNT_WITH_WAIVER', 'FULL_LINK_NO_WAIVER'];

/** What stands beside and on the button that pays an open link. */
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
