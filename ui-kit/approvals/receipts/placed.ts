/** The receipts that are there, each with its place in the host's list, which may have gaps. */
export const placed = <Receipt>(receipts?: readonly Receipt[] | null) =>
  (receipts ?? []).flatMap((receipt, place) => (receipt == null ? [] : [{ receipt, place }]));
