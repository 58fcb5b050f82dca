import { Bus } from '../../icons/badges';
import { Separator } from '../../separators/Separator';
import { Strings } from '../../strings/corporate';
import { Color } from '../../theme/color';
import { getStatusObject, type StatusObject } from '../../utils/status';
import { LegCard } from '../parts/LegCard';
import { LegDates } from '../parts/LegDates';
import { chevronOf, LegHeader } from '../parts/LegHeader';
import { NamedLines } from '../parts/NamedLines';
import { PriceBlock } from '../parts/PriceBlock';
import { Reference } from '../parts/Reference';
import { type BusSubTrip, type ItineraryCardProps } from '../types';
import { BusRoute } from './BusRoute';

interface BusItineraryCardProps extends Omit<ItineraryCardProps<BusSubTrip>, 'status'> {
  /** The card shows this status if the booking itself has no status. */
  status?: string | StatusObject | null;
}

export function BusItineraryCard({ status, ...card }: BusItineraryCardProps) {
  const leg = (card.showPreBookingCard ? card.tripRequest : card.bookingDetails) ?? {};
  return (
    <LegCard
      card={card}
      icon={Bus}
      testID="BusBookingCard"
      cardTestID="BusBookingCardView"
      policy={card.outOfPolicyReasons?.length ? 'BusPolicy' : false}
      withCharges
    >
      <LegHeader
        date={<LegDates from={leg} />}
        isProcessing={card.isProcessing}
        status={card.showStatus ? getStatusObject(leg.busBookingStatus ?? status) : undefined}
        isSoldOut={leg.isSoldOut}
        text={leg.slotDetail}
        chevron={chevronOf(card, Color.BATTLESHIP_GREY_TWO)}
      />
      <BusRoute leg={leg} duration={leg.totalDuration} placeLines={2} dayMarkGreyedOut={false}>
        <PriceBlock
          price={leg.price}
          isFetched={Boolean(leg.isPriceFetched)}
          isOutOfPolicy={leg.isOutOfPolicy}
        />
      </BusRoute>
      {leg.busOperator ? (
        <>
          <Separator />
          <NamedLines name={leg.busOperator} details={[leg.busType]}>
            {leg.pnr ? <Reference label={`${Strings.pnr}: `} value={leg.pnr} /> : null}
          </NamedLines>
        </>
      ) : null}
    </LegCard>
  );
}
