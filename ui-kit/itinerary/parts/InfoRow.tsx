import { Strings } from '../../strings/corporate';
import { SubTripInfoComponent, type SubTripInfoProps } from '../SubTripInfoComponent';
import { type OnSubTripInfoPress } from '../types';
import { InsetSeparator } from './InsetSeparator';

/** A row of information with a separator above it. */
export const InfoRow = (props: SubTripInfoProps) => (
  <>
    <InsetSeparator />
    <SubTripInfoComponent {...props} />
  </>
);

interface PolicyRowProps {
  type: 'BusPolicy' | 'FlightPolicy' | 'HotelPolicy';
  reasons?: string[] | null;
  onSubTripInfoPress?: OnSubTripInfoPress;
}

/**
 * The row that says why a leg breaks the travel policy. The row is never greyed out, because the
 * reasons stay important.
 */
export const PolicyRow = ({ type, reasons, onSubTripInfoPress }: PolicyRowProps) => (
  <InfoRow
    type={type}
    title={Strings.oopReasons}
    payload={{ outOfPolicyReasons: reasons }}
    onSubTripInfoPress={onSubTripInfoPress}
  />
);
