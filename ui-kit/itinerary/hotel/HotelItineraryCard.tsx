import { StyleSheet, View } from 'react-native';
import { CardText } from '../../corporate/CardText';
import { TRIP_STATUS } from '../../enums/internal';
import { HotelSubTripActions } from '../../enums/published';
import { Hotel } from '../../icons/badges';
import { Separator } from '../../separators/Separator';
import { Strings } from '../../strings/corporate';
import { Color } from '../../theme/color';
import { LegCard } from '../parts/LegCard';
import { LegDates } from '../parts/LegDates';
import { LegHeader } from '../parts/LegHeader';
import { Reference } from '../parts/Reference';
import { type HotelSubTrip, type ItineraryCardProps } from '../types';
import { RoomAndPrice } from './RoomAndPrice';

interface HotelItineraryCardProps extends Omit<
  ItineraryCardProps<HotelSubTrip>,
  'actionDisabled' | 'showStatus'
> {
  actionsDisabled?: boolean;
  showConfirmedStatus?: boolean;
}

const confirmed = {
  key: 'CONFIRMED',
  value: 'Confirmed',
  textColor: Color.DARK_SEA_FOAM,
  bgColor: `${Color.DARK_SEA_FOAM}26`,
};

const shortlist = {
  view: HotelSubTripActions.VIEW_SHORTLISTED_HOTEL_TRIPS,
  pick: HotelSubTripActions.SHORTLIST_HOTEL_TRIPS,
};

export function HotelItineraryCard({
  actionsDisabled,
  showConfirmedStatus,
  ...card
}: HotelItineraryCardProps) {
  const stay = (card.showPreBookingCard ? card.tripRequest : card.bookingDetails) ?? {};
  const cancelled = card.status?.key === TRIP_STATUS.CANCELLED ? card.status : undefined;
  return (
    <LegCard
      card={{ ...card, actionDisabled: actionsDisabled }}
      icon={Hotel}
      testID="hotelItineraryCard"
      policy={stay.isOutOfPolicy && card.outOfPolicyReasons ? 'HotelPolicy' : false}
      withCharges
      shortlist={shortlist}
    >
      <LegHeader
        date={
          <LegDates
            from={stay.checkIn ?? {}}
            to={stay.checkOut}
            dash="-"
            monthColor={Color.BLUEY_GREY}
          />
        }
        isProcessing={card.isProcessing}
        processingGreyedOut={false}
        status={cancelled ?? (showConfirmedStatus ? confirmed : undefined)}
        isSoldOut={stay.isSoldOut}
        chevron={card.hideChevron ? undefined : Color.DARK}
      />
      <View style={styles.names}>
        <CardText size={14}>{stay.title}</CardText>
        <CardText color={Color.GREYISH_PURPLE}>
          {stay.addressLine ?? stay.address ?? stay.location}
        </CardText>
        {stay.checkInTime ? (
          <CardText color={Color.GREY_PURPLE}>
            {Strings.checkInTime}
            <CardText>{stay.checkInTime}</CardText>
          </CardText>
        ) : null}
      </View>
      <RoomAndPrice stay={stay} isFetched={Boolean(stay.isPriceFetched)} />
      {stay.bookingId ? (
        <>
          <Separator />
          <Reference label={Strings.bookingId2} value={stay.bookingId} />
        </>
      ) : null}
    </LegCard>
  );
}

const styles = StyleSheet.create({ names: { gap: 4 } });
