import { type ComponentProps } from 'react';
import { type PendingPaymentSheet } from '../../../approvals/home/PendingPaymentSheet';
import { payments } from '../../trips';

const value = 'left to pay. Else trip will be cancelled.';
const deadLines = [
  { value },
  undefined,
  { key: '5 hours 26 mins', value },
  { key: '6 hours 26 mins', value },
];

export const pendingPaymentSheetProps: ComponentProps<typeof PendingPaymentSheet> = {
  paymentRequests: payments.map((payment, index) => ({ ...payment, deadLine: deadLines[index] })),
  onPressPayment: (tripId) => console.log({ tripId }),
};
