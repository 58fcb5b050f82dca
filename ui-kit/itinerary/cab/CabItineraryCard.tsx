import { Fragment } from 'react';
import { CardText } from '../../corporate/CardText';
import { Cab } from '../../icons/badges';
import { Separator } from '../../separators/Separator';
import { Strings } from '../../strings/corporate';
import { Color } from '../../theme/color';
import { entriesOf } from '../../utils/records';
import { getStatusObject } from '../../utils/status';
import { LegCard } from '../parts/LegCard';
import { LegDates } from '../parts/LegDates';
import { chevronOf, LegHeader } from '../parts/LegHeader';
import { TimesRow } from '../parts/TimesRow';
import { TwoSides } from '../parts/TwoSides';
import { type CabSubTrip, type ItineraryCardProps } from '../types';
import { VehicleLines, vehicleTitle } from './VehicleLines';

export function CabItineraryCard(card: ItineraryCardProps<CabSubTrip>) {
  return card.showPreBookingCard ? <PreBookingCard {...card} /> : <PostBookingCard {...card} />;
}

function PreBookingCard(card: ItineraryCardProps<CabSubTrip>) {
  const leg = card.tripRequest ?? {};
  return (
    <LegCard card={card} icon={Cab} testID="PreBookingCard">
      <LegHeader
        date={<LegDates from={leg} />}
        status={card.showStatus ? card.status : undefined}
        text={leg.pickupTime && `${Strings.pickupTime}${leg.pickupTime}`}
      />
      <TwoSides
        lead={14}
        left={[leg.source, leg.sourceLocality]}
        right={[leg.destination, leg.destinationLocality]}
      />
    </LegCard>
  );
}

function PostBookingCard(card: ItineraryCardProps<CabSubTrip>) {
  const leg = card.bookingDetails ?? {};
  const vehicles = entriesOf(leg.vehicleDetails);
  return (
    <LegCard card={card} icon={Cab} testID="PostBookingCard">
      <LegHeader
        date={<LegDates from={leg} />}
        status={card.showStatus ? getStatusObject(leg.cabBookingStatus) : undefined}
        chevron={chevronOf(card)}
      />
      <TimesRow leg={leg} />
      {leg.sourceLocality || leg.destinationLocality ? (
        <TwoSides
          left={[leg.sourceLocality, leg.source]}
          right={[leg.destinationLocality, leg.destination]}
        />
      ) : null}
      {vehicles.map((vehicle, index) => (
        <Fragment key={index}>
          <Separator />
          <CardText color={Color.GREY_PURPLE} numberOfLines={1}>
            {vehicleTitle(index, vehicles.length)}
          </CardText>
          <VehicleLines vehicle={vehicle} />
        </Fragment>
      ))}
    </LegCard>
  );
}
