import { StyleSheet, View } from 'react-native';
import { FTouchableOpacity } from '../../button/FTouchableOpacity';
import { type PressHandler } from '../../button/types';
import { RoundButton } from '../../corporate/buttons';
import { CardText } from '../../corporate/CardText';
import { useGreyed } from '../../corporate/greyed';
import { HotelSubTripActions } from '../../enums/published';
import { CreditCard } from '../../icons/things';
import { Separator } from '../../separators/Separator';
import { Strings } from '../../strings/corporate';
import { Color } from '../../theme/color';
import { entriesOf } from '../../utils/records';
import { ContactSupport } from '../ContactSupport';
import { Section } from '../parts/Section';
import { TravellerRow } from '../parts/TravellerRow';
import { isActionEnabled, travellerLabel } from '../rules';
import { type HotelDetailItem, type SubTripAction } from '../types';
import { Inclusion } from './InclusionSheet';

/** Number of inclusions that the card itself shows. */
const LISTED = 3;

export interface StayDetailsProps {
  item: HotelDetailItem;
  isGuestEnabled?: boolean;
  onActionPress?(action: SubTripAction): void;
  onShowInclusionPress?: PressHandler;
  onContactSupportPress?: PressHandler;
}

/** The details of a hotel stay. Some cards show them only after a press on a button. */
export function StayDetails({
  item,
  isGuestEnabled,
  onActionPress,
  onShowInclusionPress,
  onContactSupportPress,
}: StayDetailsProps) {
  const { checkIn, checkOut, paymentStatus } = item;
  const isGreyed = useGreyed();
  const inclusions = entriesOf(item.inclusions);
  const travellers = entriesOf(item.travellers);
  const payNow = isActionEnabled(item.actions, HotelSubTripActions.PAY_NOW);
  const hasSupport = isActionEnabled(item.actions, HotelSubTripActions.SUPPORT);
  const hidden = inclusions.length - LISTED;
  return (
    <>
      <View style={styles.dates}>
        <Fact title={Strings.checkInDate} value={checkIn?.date}>
          {checkIn?.time ? Strings.checkIn(checkIn.time) : undefined}
        </Fact>
        <Fact title={Strings.checkOutDate} value={checkOut?.date}>
          {checkOut?.time ? Strings.checkOut(checkOut.time) : undefined}
        </Fact>
        <Fact title={Strings.rooms} value={String(item.noOfRooms || '-')} isWhole />
      </View>

      {inclusions.length > 0 ? (
        <Section title={Strings.inclusions}>
          {inclusions.slice(0, LISTED).map((inclusion, index) => (
            <Inclusion key={index} {...inclusion} />
          ))}
          {hidden > 0 ? (
            <FTouchableOpacity
              accessibilityRole="button"
              disabled={isGreyed}
              hitSlop={10}
              onPress={onShowInclusionPress}
              style={styles.more}
            >
              <CardText color={Color.DODGER_BLUE}>{Strings.moreInclusions(hidden)}</CardText>
            </FTouchableOpacity>
          ) : null}
        </Section>
      ) : null}

      {travellers.length > 0 ? (
        <Section title={Strings.travelerDetails}>
          {travellers.map((traveller, index) => (
            <TravellerRow
              key={index}
              name={traveller.fullName}
              label={travellerLabel(traveller, isGuestEnabled)}
              isPrimary={traveller.isPrimary}
              greyedOut={isGreyed}
            />
          ))}
        </Section>
      ) : null}

      <Section title={Strings.paymentMode}>
        <View style={styles.payment}>
          <View style={styles.mode}>
            <CreditCard width={16} height={16} />
            <CardText>{item.paymentMode || Strings.NA}</CardText>
          </View>
          {paymentStatus ? (
            <CardText size={10} color={paymentStatus.color ?? undefined} style={styles.half}>
              {paymentStatus.statusText}
            </CardText>
          ) : null}
        </View>
        {payNow ? (
          <RoundButton
            label={payNow.name ?? ''}
            disabled={isGreyed}
            onPress={() => onActionPress?.(payNow)}
          />
        ) : null}
      </Section>

      {hasSupport ? (
        <>
          <Separator />
          <ContactSupport onContactSupportPress={onContactSupportPress} />
        </>
      ) : null}
    </>
  );
}

interface FactProps {
  title: string;
  value?: string | null;
  children?: string;
  /**
   * True if this fact keeps its width when there is too little room. The other facts shrink
   * instead.
   */
  isWhole?: boolean;
}

const Fact = ({ title, value, children, isWhole }: FactProps) => (
  <View style={[styles.fact, isWhole && styles.whole]}>
    <CardText color={Color.GREY_PURPLE}>{title}</CardText>
    <CardText type="medium">{value}</CardText>
    {children ? <CardText>{children}</CardText> : null}
  </View>
);

const styles = StyleSheet.create({
  dates: { flexDirection: 'row', justifyContent: 'space-between', gap: 8, padding: 16 },
  fact: { flexShrink: 1, gap: 4 },
  whole: { flexShrink: 0 },
  more: { alignSelf: 'flex-end' },
  payment: { flexDirection: 'row', alignItems: 'center' },
  mode: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  half: { flex: 1 },
});
