import { StyleSheet, View } from 'react-native';
import { FTouchableOpacity } from '../../button/FTouchableOpacity';
import { CopyIcon } from '../../icons/actions';
import { Separator } from '../../separators/Separator';
import { Strings } from '../../strings/corporate';
import { getStatusObject } from '../../utils/status';
import { joinWords } from '../../utils/words';
import { DetailCard, Inset } from '../parts/DetailCard';
import { DetailRow, PhoneRow } from '../parts/DetailRow';
import { PolicyRow } from '../parts/InfoRow';
import { LegDates } from '../parts/LegDates';
import { LegHeader } from '../parts/LegHeader';
import { NamedLines } from '../parts/NamedLines';
import { PriceBlock } from '../parts/PriceBlock';
import { Reference } from '../parts/Reference';
import { SeatedTravellers } from '../parts/SeatedTravellers';
import { Section } from '../parts/Section';
import { phoneText } from '../rules';
import {
  type BusSubTrip,
  type DetailCardProps,
  type OnSubTripInfoPress,
  type SubTripTraveller,
} from '../types';
import { BusRoute } from './BusRoute';

interface BusDetailCardProps extends Omit<DetailCardProps, 'testId'> {
  bookingDetails?: BusSubTrip | null;
  outOfPolicyReasons?: string[] | null;
  isGuestEnabled?: boolean;
  onSubTripInfoPress?: OnSubTripInfoPress;
  onPNRCopyPress?: (pnr: string) => void;
  onPhoneNumberClicked?: (phone: string) => void;
}

export function BusDetailCard({
  bookingDetails: leg,
  outOfPolicyReasons,
  isGuestEnabled,
  onSubTripInfoPress,
  onPNRCopyPress,
  onPhoneNumberClicked,
  ...card
}: BusDetailCardProps) {
  if (!leg) return null;
  const phone = phoneText(leg.countryCode, leg.coordinatorNo);
  return (
    <DetailCard card={{ ...card, testId: 'busDetailsCard' }}>
      <Inset>
        <LegHeader date={<LegDates from={leg} />} status={getStatusObject(leg.busBookingStatus)} />
        <BusRoute leg={leg} duration={leg.estimateDuration}>
          <PriceBlock price={leg.price} isOutOfPolicy={leg.isOutOfPolicy} />
        </BusRoute>
        <Operator leg={leg} onPNRCopyPress={onPNRCopyPress} />
      </Inset>
      {outOfPolicyReasons?.length ? (
        <PolicyRow
          type="BusPolicy"
          reasons={outOfPolicyReasons}
          onSubTripInfoPress={onSubTripInfoPress}
        />
      ) : null}
      <SeatedTravellers
        travellers={leg.travellerDetails}
        isGuestEnabled={isGuestEnabled}
        seatOf={seatOf}
        isPrimary={(traveller) => traveller.isPrimary || traveller.isLeadPax}
      />
      {phone || leg.coordinatorName ? (
        <Section title={Strings.coordinatorDetails}>
          {leg.coordinatorName ? (
            <DetailRow label={Strings.name}>{leg.coordinatorName}</DetailRow>
          ) : null}
          {phone ? <PhoneRow phone={phone} onPress={onPhoneNumberClicked} /> : null}
        </Section>
      ) : null}
    </DetailCard>
  );
}

function Operator({
  leg: { busName, busType, pnr },
  onPNRCopyPress,
}: Pick<BusDetailCardProps, 'onPNRCopyPress'> & { leg: BusSubTrip }) {
  if (!busName) return null;
  return (
    <>
      <Separator />
      <NamedLines name={busName} details={[busType]}>
        {pnr ? (
          <View style={styles.pnr}>
            <Reference label={`${Strings.pnr}: `} value={pnr} />
            <FTouchableOpacity
              accessibilityRole="button"
              accessibilityLabel="Copy"
              hitSlop={10}
              onPress={() => onPNRCopyPress?.(pnr)}
            >
              <CopyIcon />
            </FTouchableOpacity>
          </View>
        ) : null}
      </NamedLines>
    </>
  );
}

const seatOf = ({ seatNo, seatType }: SubTripTraveller) =>
  joinWords([seatNo, seatType && `(${seatType})`], ' ');

const styles = StyleSheet.create({
  pnr: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
