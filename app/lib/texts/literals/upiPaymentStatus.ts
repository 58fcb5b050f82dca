export const UPI_PAYMENT_STATUS = {
  INVALID: 0,
  PENDING: 1,
};
