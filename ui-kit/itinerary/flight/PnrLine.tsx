import { Strings } from '../../strings/corporate';
import { Reference } from '../parts/Reference';
import { type FlightSubTrip } from '../types';

/**
 * The booking reference of a flight. The text is translucent only if `leg.reduceOpacity` is true.
 */
export const PnrLine = ({ leg }: { leg: FlightSubTrip }) => (
  <Reference
    label={`${Strings.pnr}: `}
    value={leg.pnr || Strings.NA}
    style={leg.reduceOpacity ? { opacity: 0.6 } : null}
  />
);
