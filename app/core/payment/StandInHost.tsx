import { useSyncExternalStore } from 'react';
import { lazyPart } from '../components/lazyPart';
import { standIn } from './standIn';

const StandInDialog = lazyPart(() => import('./StandInDialog'));

/** Shows the stand-in of the payment gateway above everything else while a payment is open. */
export function StandInHost() {
  const payment = useSyncExternalStore(standIn.subscribe, standIn.read, standIn.read);
  if (!payment) return null;
  return <StandInDialog payment={payment} />;
}
