/**
 * Returns the receipts without the missing entries. Each receipt comes with its index in the
 * original list.
 */
export const placed = <Receipt>(receipts?: readonly Receipt[] | null) =>
  (receipts ?? []).flatMap((receipt, place) => (receipt == null ? [] : [{ receipt, place }]));
