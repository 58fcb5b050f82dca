/** Sample names for receipts: two kinds of expenses and four companies. */
export const receiptNames = [
  'Stationary',
  'Food',
  'Swiftwheel Cabs',
  'Mill Lane Couriers',
  'Brightline Telecom',
  'Harbour Laundry',
];
