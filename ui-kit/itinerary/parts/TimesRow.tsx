/*
 * Puts the departure and arrival times of a leg at the two sides, with the estimated duration
 * between.
 */
import { type CabSubTrip } from '../types';
import { TwoSides } from './TwoSides';

type Times = Pick<CabSubTrip, 'departureTime' | 'estimateDuration' | 'arrivalTime'>;

export const TimesRow = ({ leg }: { leg: Times }) => (
  <TwoSides
    whole
    lead={16}
    left={[leg.departureTime]}
    middle={leg.estimateDuration}
    right={[leg.arrivalTime]}
  />
);
