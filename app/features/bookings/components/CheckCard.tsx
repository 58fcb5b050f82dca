import { date, DateFormat } from '@tarvilo/base';
import { FText, Glyph, Separator } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { Color, DP, Utils } from '#/core/constants';
import { CONSTANTS } from '#/state/booking/constants';
import { type BookingDetail } from '#/state/booking/types';
import { countGuests } from '../countGuests';

type CheckCardProps = Pick<
  BookingDetail,
  | 'checkInDate'
  | 'checkInTime'
  | 'checkOutDate'
  | 'checkOutTime'
  | 'nights'
  | 'occupancy'
  | 'ratePlanSummary'
>;

/** Dates, guests and rooms of a booking. */
export function CheckCard(stay: CheckCardProps) {
  const nights = Utils.formatValue(stay.nights ?? 0, CONSTANTS.NIGHT);
  const guests = Utils.formatValue(countGuests(stay), CONSTANTS.GUEST);
  return (
    <View style={styles.card}>
      <View style={styles.dates}>
        <Moment label={CONSTANTS.CHECK_IN} day={stay.checkInDate} time={stay.checkInTime} />
        <Glyph name="arrow-right" size={DP._34} color={Color.GREY_7C} />
        <Moment label={CONSTANTS.CHECK_OUT} day={stay.checkOutDate} time={stay.checkOutTime} />
      </View>
      <Separator />
      <View>
        <FText style={styles.line}>{`${nights}, ${guests}`}</FText>
        {stay.ratePlanSummary?.map(({ text }, index) => (
          <FText key={index} numberOfLines={1} style={styles.line}>
            {text}
          </FText>
        ))}
      </View>
    </View>
  );
}

function Moment({ label, day, time }: { label: string; day?: string; time?: string }) {
  return (
    // `collapsable={false}` makes screen readers on phones read the day and time after their label.
    <View collapsable={false} style={styles.moment}>
      <FText style={styles.label}>{label}</FText>
      <FText weight={500} style={styles.day}>
        {Utils.formatDate(day, DateFormat.WW_DD_MMM_YY)}
      </FText>
      <FText style={styles.line}>
        {date(time ?? null, DateFormat.H_A).format(DateFormat.TIME_FORMAT_12)}
      </FText>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: DP._12, padding: DP._16, borderRadius: DP._4, backgroundColor: Color.WHITE },
  dates: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  moment: { flexShrink: 1, gap: DP._4 },
  label: { fontSize: DP._12, color: Color.DARK_BLUE_GREY },
  day: { fontSize: DP._16 },
  line: { fontSize: DP._12, lineHeight: DP._20, color: Color.GREY_7C },
});
