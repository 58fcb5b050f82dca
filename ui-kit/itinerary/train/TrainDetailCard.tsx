/*
 * Draws the details of a booked train leg: dates and status, times, stations and train lines, and
 * below them the travellers with their seats. The leg arrives as `bookingDetails` and is handed
 * whole to the rows, while the props that are not named here go on to `DetailCard` as `card`.
 */
import { Strings } from '../../strings/corporate';
import { getStatusObject } from '../../utils/status';
import { joinWords } from '../../utils/words';
import { DetailCard, Inset } from '../parts/DetailCard';
import { LegHeader } from '../parts/LegHeader';
import { SeatedTravellers } from '../parts/SeatedTravellers';
import { TimesRow } from '../parts/TimesRow';
import { TwoSides } from '../parts/TwoSides';
import { type DetailCardProps, type TrainSubTrip } from '../types';
import { TrainDates, TrainLines } from './TrainLines';

interface TrainDetailCardProps extends DetailCardProps {
  bookingDetails?: TrainSubTrip | null;
  isGuestEnabled?: boolean;
}

export function TrainDetailCard({
  bookingDetails: leg,
  isGuestEnabled,
  ...card
}: TrainDetailCardProps) {
  // Both date records are required. A leg with only a departure date draws nothing at all, not a
  // partial card. The code below relies on this line to read `leg` without null checks.
  if (!leg?.departureDate || !leg.arrivalDate) return null;
  return (
    <DetailCard card={card}>
      <Inset>
        <LegHeader
          date={<TrainDates {...leg} />}
          status={getStatusObject(leg.trainBookingStatus)}
        />
        <TimesRow leg={leg} />
        <Stations leg={leg} />
        <TrainLines leg={leg} />
      </Inset>
      <SeatedTravellers
        travellers={leg.travellerDetails}
        isGuestEnabled={isGuestEnabled}
        seatOf={({ seatNo }) => seatNo}
        isPrimary={(traveller) => traveller.isPrimary}
      />
    </DetailCard>
  );
}

/**
 * Shows the two stations of a train journey. If the leg has only one platform number, the other
 * side shows the label without a number.
 */
function Stations({ leg }: { leg: TrainSubTrip }) {
  const { source, destination, sourcePlatform, destinationPlatform } = leg;
  // One known time is enough to show the codes of both stations. The station names do not depend
  // on it.
  const hasTimes = Boolean(leg.departureTime || leg.arrivalTime);
  // Decided for both sides together: with platform 4 at the source and none at the destination,
  // `platform` still builds a text for each side. With neither, both sides get `false`.
  const hasPlatform = Boolean(sourcePlatform || destinationPlatform);
  const platform = (number: TrainSubTrip['sourcePlatform']) =>
    hasPlatform && joinWords([Strings.platform, number], ' ');
  return (
    <TwoSides
      left={[
        hasTimes && leg.sourceStationCode,
        Boolean(source || destination) && source,
        platform(sourcePlatform),
      ]}
      right={[
        hasTimes && leg.destinationStationCode,
        destination || false,
        platform(destinationPlatform),
      ]}
    />
  );
}
