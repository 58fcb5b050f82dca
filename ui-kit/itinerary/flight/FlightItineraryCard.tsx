import { StyleSheet, View } from 'react-native';
import { CardText } from '../../corporate/CardText';
import { FlightSubTripActions } from '../../enums/published';
import { Flight } from '../../icons/badges';
import { Strings } from '../../strings/corporate';
import { Color } from '../../theme/color';
import { formattedPrice } from '../../utils/money';
import { InfoRow } from '../parts/InfoRow';
import { InsetSeparator } from '../parts/InsetSeparator';
import { LegCard } from '../parts/LegCard';
import { LegDates } from '../parts/LegDates';
import { chevronOf, LegHeader } from '../parts/LegHeader';
import { PriceBlock } from '../parts/PriceBlock';
import { TwoSides } from '../parts/TwoSides';
import { type FlightSubTrip, type ItineraryCardProps, type Texts } from '../types';
import { FlightArrow } from './FlightArrow';
import { FlightFace } from './FlightFace';
import { PnrLine } from './PnrLine';

interface FlightItineraryCardProps extends ItineraryCardProps<FlightSubTrip> {
  travelClass?: Texts<'key' | 'value'> | null;
  /** Position of the card in its trip, for test tools. */
  index?: number;
}

interface FaceProps {
  card: FlightItineraryCardProps;
  leg: FlightSubTrip;
}

/**
 * Shows a requested or a booked flight. If a requested flight has a price, it is already chosen, so
 * the card shows it like a booked flight.
 */
export function FlightItineraryCard(card: FlightItineraryCardProps) {
  const leg = (card.showPreBookingCard ? card.tripRequest : card.bookingDetails) ?? {};
  const isRequest = card.showPreBookingCard && !leg.price;
  return isRequest ? <Requested card={card} leg={leg} /> : <Booked card={card} leg={leg} />;
}

const shortlist = {
  view: FlightSubTripActions.VIEW_SHORTLISTED_FLIGHT_TRIPS,
  pick: FlightSubTripActions.SHORTLIST_FLIGHT_TRIPS,
};

function Requested({ card, leg }: FaceProps) {
  return (
    <LegCard
      card={card}
      icon={Flight}
      testID={`flightPreBookingCard-${card.index ?? ''}`}
      noticeGreyedOut={false}
      shortlist={shortlist}
    >
      <LegHeader
        date={<LegDates from={leg} monthColor={Color.BLUEY_GREY} />}
        {...(card.showStatus ? { status: card.status } : { text: leg.slotDetail })}
      />
      <TwoSides
        lead={14}
        left={[leg.source, leg.sourceAirportCode]}
        right={[leg.destination, leg.destinationAirportCode]}
        middle={<FlightArrow />}
      />
    </LegCard>
  );
}

function Booked({ card, leg }: FaceProps) {
  return (
    <LegCard
      card={card}
      icon={Flight}
      testID={`flightPostBookingCard-${card.index ?? ''}`}
      policy={leg.isOutOfPolicy && card.outOfPolicyReasons ? 'FlightPolicy' : false}
      withCharges
      ownRows={<FlightRows card={card} leg={leg} />}
    >
      <LegHeader
        date={<LegDates from={leg} monthColor={Color.BLUEY_GREY} />}
        isProcessing={card.isProcessing}
        {...(card.showStatus
          ? { status: card.status }
          : { isSoldOut: leg.isSoldOut, chevron: chevronOf(card) })}
      />
      <FlightFace leg={leg}>
        <PriceBlock
          price={leg.price}
          isFetched={Boolean(leg.isPriceFetched)}
          isOutOfPolicy={leg.isOutOfPolicy}
        />
      </FlightFace>
    </LegCard>
  );
}

function FlightRows({ card, leg }: FaceProps) {
  const { reduceOpacity: greyedOut, onSubTripInfoPress } = card;
  const travelClass = card.travelClass?.value;
  const { mealCount, seatCount, baggageIncluded, cheaperFare, reasonsList } = leg;
  return (
    <>
      {leg.pnr || travelClass ? (
        <>
          <InsetSeparator />
          <View style={styles.pnr}>
            {travelClass ? <CardText>{travelClass}</CardText> : null}
            {leg.pnr ? <PnrLine leg={leg} /> : null}
          </View>
        </>
      ) : null}
      {mealCount || seatCount || baggageIncluded ? (
        <InfoRow
          type="AddOns"
          title={Strings.addOnIncl}
          payload={{ greyedOut, mealCount, baggageIncluded, seatCount }}
          onSubTripInfoPress={onSubTripInfoPress}
        />
      ) : null}
      {cheaperFare ? (
        <InfoRow
          type="CheaperFare"
          title={`${Strings.flightCheaperBy}${formattedPrice(cheaperFare)}${Strings.notSelected}`}
          payload={{ greyedOut, cheaperFare, reasonsList }}
          onSubTripInfoPress={onSubTripInfoPress}
        />
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  pnr: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: 16,
  },
});
