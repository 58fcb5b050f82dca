import { type ComponentProps } from 'react';
import { type PendingPaymentCarousel } from '../../../approvals/home/PendingPaymentCarousel';
import { payments } from '../../trips';

export const pendingPaymentCarouselProps: ComponentProps<typeof PendingPaymentCarousel> = {
  paymentRequests: payments,
  onPressPayment: (tripId) => console.log({ tripId }),
};
