import { Fragment } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { type PressHandler } from '../../button/types';
import { CardText } from '../../corporate/CardText';
import { Rail } from '../../corporate/Rail';
import { FlightSubTripActions } from '../../enums/published';
import { Meal } from '../../icons/travel';
import { Separator } from '../../separators/Separator';
import { Strings } from '../../strings/corporate';
import { Color } from '../../theme/color';
import { entriesOf } from '../../utils/records';
import { getStatusObject } from '../../utils/status';
import { ContactSupport } from '../ContactSupport';
import { DetailCard, Inset } from '../parts/DetailCard';
import { PolicyRow } from '../parts/InfoRow';
import { InsetSeparator } from '../parts/InsetSeparator';
import { LegDates } from '../parts/LegDates';
import { LegHeader } from '../parts/LegHeader';
import { PriceBlock } from '../parts/PriceBlock';
import { Section } from '../parts/Section';
import { TravellerRow } from '../parts/TravellerRow';
import { isActionEnabled, travellerLabel } from '../rules';
import {
  type DetailCardProps,
  type FlightSubTrip,
  type OnSubTripInfoPress,
  type SubTripTraveller,
  type Texts,
} from '../types';
import { FlightFace } from './FlightFace';
import { PnrLine } from './PnrLine';

interface FlightDetailCardProps
  extends Omit<DetailCardProps, 'actionDisabled'>, Texts<'title' | 'travelClass'> {
  tripDetails?: FlightSubTrip | null;
  outOfPolicyReasons?: string[] | null;
  actionsDisabled?: boolean;
  isGuestEnabled?: boolean;
  onContactSupportPress?: PressHandler;
  onSubTripInfoPress?: OnSubTripInfoPress;
  cardStyle?: StyleProp<ViewStyle>;
}

export function FlightDetailCard(props: FlightDetailCardProps) {
  const { tripDetails: leg, title, cardStyle, actionsDisabled, ...card } = props;
  if (!leg) return null;
  return (
    <DetailCard
      card={{ ...card, actionDisabled: actionsDisabled }}
      title={title}
      cardStyle={cardStyle}
      rows={<Rows {...props} leg={leg} />}
    >
      <Inset>
        <LegHeader
          date={<LegDates from={leg} />}
          status={getStatusObject(leg.flightBookingStatus)}
        />
        <FlightFace leg={leg}>
          <PriceBlock price={leg.price} isOutOfPolicy={leg.isOutOfPolicy} />
        </FlightFace>
      </Inset>
    </DetailCard>
  );
}

function Rows({
  leg,
  travelClass,
  outOfPolicyReasons,
  actions,
  isGuestEnabled,
  onContactSupportPress,
  onSubTripInfoPress,
}: FlightDetailCardProps & { leg: FlightSubTrip }) {
  const travellers = entriesOf(leg.travelersInfo);
  const areAddOnsListed = travellers.some((one) => one.sourceDestinationWiseAddOns);
  return (
    <>
      <InsetSeparator />
      <View style={styles.booking}>
        {travelClass ? <CardText>{travelClass}</CardText> : null}
        <PnrLine leg={leg} />
        {leg.mealCount && !areAddOnsListed ? (
          <View style={styles.meals}>
            <Meal />
            <CardText greyedOut={false}>{Strings.mealsAdded(leg.mealCount)}</CardText>
          </View>
        ) : null}
      </View>
      {outOfPolicyReasons?.length ? (
        <PolicyRow
          type="FlightPolicy"
          reasons={outOfPolicyReasons}
          onSubTripInfoPress={onSubTripInfoPress}
        />
      ) : null}
      {travellers.length > 0 ? (
        <Section title={Strings.travelerDetails}>
          {travellers.map((traveller, index) => (
            <Fragment key={index}>
              {index > 0 ? <Separator /> : null}
              <Traveller traveller={traveller} isGuestEnabled={isGuestEnabled} />
            </Fragment>
          ))}
        </Section>
      ) : null}
      {isActionEnabled(actions, FlightSubTripActions.SUPPORT) ? (
        <>
          <InsetSeparator />
          <ContactSupport onContactSupportPress={onContactSupportPress} />
        </>
      ) : null}
    </>
  );
}

interface TravellerProps {
  traveller: SubTripTraveller;
  isGuestEnabled?: boolean;
}

/** A traveller, with the add-ons for each part of the flight. */
function Traveller({ traveller, isGuestEnabled }: TravellerProps) {
  const addOns = Object.entries(traveller.sourceDestinationWiseAddOns ?? {});
  return (
    <View>
      <TravellerRow
        name={traveller.name}
        detail={`${Strings.ticketNo} ${traveller.ticketNo || Strings.NA}`}
        label={travellerLabel(traveller, isGuestEnabled)}
        isPrimary={traveller.isPrimary || traveller.isLeadPax}
      />
      {addOns.length > 0 ? <View style={styles.gap} /> : null}
      {addOns.map(([part, booked], index) => (
        <Rail
          key={part}
          dash={{ size: 2, width: 0.5 }}
          last={index === addOns.length - 1}
          style={index < addOns.length - 1 && styles.part}
        >
          <View style={styles.addOns}>
            <CardText style={[styles.line, styles.ends]}>{part}</CardText>
            <CardText color={Color.GREY_PURPLE} style={[styles.line, styles.booked]}>
              {booked}
            </CardText>
          </View>
        </Rail>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  booking: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: 16,
  },
  meals: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  gap: { height: 12 },
  part: { paddingBottom: 16 },
  addOns: { flexDirection: 'row', gap: 8 },
  line: { lineHeight: 20 },
  // Leaves room for the add-ons.
  ends: { maxWidth: '50%' },
  booked: { flex: 1 },
});
