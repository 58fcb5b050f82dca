/*
 * Draws a train leg on the timeline in one of two forms, chosen by `showPreBookingCard`. The form
 * before the booking reads only `tripRequest` and the other reads only `bookingDetails`, so
 * neither falls back to the other record. Both hand all their props to `LegCard` and pass on a
 * status only if `showStatus` is set.
 */
import { Train } from '../../icons/badges';
import { Strings } from '../../strings/corporate';
import { getStatusObject } from '../../utils/status';
import { LegCard } from '../parts/LegCard';
import { LegDates } from '../parts/LegDates';
import { chevronOf, LegHeader } from '../parts/LegHeader';
import { TimesRow } from '../parts/TimesRow';
import { TwoSides } from '../parts/TwoSides';
import { type ItineraryCardProps, type TrainSubTrip } from '../types';
import { TrainDates, TrainLines } from './TrainLines';

export function TrainItineraryCard(card: ItineraryCardProps<TrainSubTrip>) {
  return card.showPreBookingCard ? <PreBookingCard {...card} /> : <PostBookingCard {...card} />;
}

function PreBookingCard(card: ItineraryCardProps<TrainSubTrip>) {
  // A missing request becomes an empty leg, so the card is still drawn, just without its texts.
  const leg = card.tripRequest ?? {};
  const hasCities = Boolean(leg.source || leg.destination);
  return (
    <LegCard card={card} icon={Train} testID="PreBookingCard">
      <LegHeader
        date={<LegDates from={leg} />}
        status={card.showStatus ? card.status : undefined}
        text={leg.slotDetail}
      />
      <TwoSides
        lead={14}
        left={[leg.sourceStationCode, hasCities && leg.source]}
        right={[leg.destinationStationCode, hasCities && leg.destination]}
      />
    </LegCard>
  );
}

function PostBookingCard(card: ItineraryCardProps<TrainSubTrip>) {
  const leg = card.bookingDetails ?? {};
  // Either time is enough to show both station codes.
  const hasTimes = Boolean(leg.departureTime || leg.arrivalTime);
  // Each side decides for itself: with platform 4 at the source and none at the destination, only
  // the source gets a platform line. `TrainDetailCard` builds a line for both sides in that case.
  const platform = (number: TrainSubTrip['sourcePlatform']) =>
    number ? `${Strings.platform} ${number}` : false;
  return (
    <LegCard card={card} icon={Train} testID="PostBookingCard">
      <LegHeader
        date={<TrainDates {...leg} />}
        status={card.showStatus ? getStatusObject(leg.trainBookingStatus) : undefined}
        chevron={chevronOf(card)}
      />
      <TimesRow leg={leg} />
      <TwoSides
        left={[hasTimes && leg.sourceStationCode, leg.source, platform(leg.sourcePlatform)]}
        right={[
          hasTimes && leg.destinationStationCode,
          leg.destination,
          platform(leg.destinationPlatform),
        ]}
      />
      <TrainLines leg={leg} />
    </LegCard>
  );
}
