/** Two kinds of expenses and four firms. */
export const receiptNames = [
  'Stationary',
  'Food',
  'Swiftwheel Cabs',
  'Mill Lane Couriers',
  'Brightline Telecom',
  'Harbour Laundry',
];
