import { CardText } from '../../corporate/CardText';
import { PhoneIcon } from '../../icons/actions';
import { Person } from '../../icons/things';
import { Strings } from '../../strings/corporate';
import { Color } from '../../theme/color';
import { entriesOf } from '../../utils/records';
import { getStatusObject } from '../../utils/status';
import { DetailCard, Inset } from '../parts/DetailCard';
import { DetailRow, PhoneRow } from '../parts/DetailRow';
import { LegDates } from '../parts/LegDates';
import { LegHeader } from '../parts/LegHeader';
import { Section } from '../parts/Section';
import { TimesRow } from '../parts/TimesRow';
import { TwoSides } from '../parts/TwoSides';
import { phoneText } from '../rules';
import { type CabSubTrip, type DetailCardProps } from '../types';
import { VehicleLines, vehicleTitle } from './VehicleLines';

interface CabDetailCardProps extends DetailCardProps {
  bookingDetails?: CabSubTrip | null;
  onPhoneNumberClicked?: (phone: string) => void;
}

export function CabDetailCard({
  bookingDetails: leg,
  onPhoneNumberClicked,
  ...card
}: CabDetailCardProps) {
  if (!leg) return null;
  const vehicles = entriesOf(leg.vehicleDetails);
  const hasLocality = Boolean(leg.sourceLocality || leg.destinationLocality);
  const hasPlace = Boolean(leg.source || leg.destination);
  const iconLook = {
    width: 16,
    height: 16,
    ...(card.reduceOpacity ? { stroke: Color.BLUEY_GREY } : null),
  };
  return (
    <DetailCard card={card}>
      <Inset>
        <LegHeader date={<LegDates from={leg} />} status={getStatusObject(leg.cabBookingStatus)} />
        <TimesRow leg={leg} />
        <TwoSides
          left={[hasLocality && leg.sourceLocality, hasPlace && leg.source]}
          right={[hasLocality && leg.destinationLocality, hasPlace && leg.destination]}
        />
      </Inset>
      {vehicles.map((vehicle, index) => {
        const phone = phoneText(vehicle.countryCode, vehicle.driverPhone);
        return (
          <Section key={index} title={vehicleTitle(index, vehicles.length)}>
            <VehicleLines vehicle={vehicle} />
            <CardText size={10} color={Color.GREY_PURPLE}>
              {Strings.driverDetails}
            </CardText>
            {vehicle.driverName ? (
              <DetailRow icon={<Person {...iconLook} />} label={Strings.name}>
                {vehicle.driverName}
              </DetailRow>
            ) : null}
            {phone ? (
              <PhoneRow
                icon={<PhoneIcon {...iconLook} />}
                phone={phone}
                onPress={onPhoneNumberClicked}
              />
            ) : null}
          </Section>
        );
      })}
    </DetailCard>
  );
}
