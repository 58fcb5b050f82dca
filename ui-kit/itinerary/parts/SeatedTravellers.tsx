/*
 * Turns a list of travellers into a titled section with one row each. The caller passes `seatOf`
 * and `isPrimary`, so this code does not depend on where a kind of leg keeps that data.
 */
import { Strings } from '../../strings/corporate';
import { entriesOf } from '../../utils/records';
import { travellerLabel } from '../rules';
import { type SubTripTraveller } from '../types';
import { Section } from './Section';
import { TravellerRow } from './TravellerRow';

interface SeatedTravellersProps {
  travellers?: SubTripTraveller[] | null;
  isGuestEnabled?: boolean;
  seatOf: (traveller: SubTripTraveller) => string | null | undefined;
  isPrimary: (traveller: SubTripTraveller) => boolean | null | undefined;
}

/** The travellers on a bus or a train, with their seats. */
export function SeatedTravellers({
  travellers: given,
  isGuestEnabled,
  seatOf,
  isPrimary,
}: SeatedTravellersProps) {
  const travellers = entriesOf(given);
  // Without this, an empty list would still leave a separator and a heading.
  if (travellers.length === 0) return null;
  return (
    <Section title={Strings.travelersDetails}>
      {travellers.map((traveller, index) => {
        // A missing seat is passed on as it is, and `TravellerRow` then leaves out the line.
        const seat = seatOf(traveller);
        return (
          <TravellerRow
            key={index}
            name={traveller.travellerName}
            detail={seat && `${Strings.seatNo}: ${seat}`}
            label={travellerLabel(traveller, isGuestEnabled)}
            isPrimary={isPrimary(traveller)}
          />
        );
      })}
    </Section>
  );
}
