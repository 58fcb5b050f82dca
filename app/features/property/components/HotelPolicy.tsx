import { FText, FTouchableOpacity, Glyph } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { PdpHotelPoliciesClicked } from '#/core/analytics/bookingEvents';
import { Color, DP } from '#/core/constants';
import { CONSTANTS, PDPBottomSheetType } from '#/state/property/constants';
import {
  selectCheckInTime,
  selectCheckOutTime,
  selectPropertyId,
} from '#/state/property/selectors';
import { updatePDPSheet } from '#/state/property/slice';
import { useAppDispatch, useAppSelector } from '#/state/store/hooks';
import { section } from './section';

/** The button can also be pressed this far outside its text. */
const reach = { bottom: 10, left: 10, right: 10 };

/** Check-in and check-out times, and a button that shows all other rules. */
export function HotelPolicy() {
  const dispatch = useAppDispatch();
  const propertyId = useAppSelector(selectPropertyId);
  const checkInTime = useAppSelector(selectCheckInTime);
  const checkOutTime = useAppSelector(selectCheckOutTime);

  function openPolicies() {
    dispatch(updatePDPSheet({ type: PDPBottomSheetType.HOTEL_POLICY, open: true }));
    PdpHotelPoliciesClicked({
      action: 'Hotel Policies Clicked',
      label: 'view hotel policies',
      PID: propertyId,
    });
  }

  return (
    <View style={section.card}>
      <FText role="heading" weight={700} style={section.heading}>
        {CONSTANTS.HOTEL_POLICIES}
      </FText>
      <View style={styles.times}>
        <Time label="Check-in" value={checkInTime} />
        <Time label="Check-out" value={checkOutTime} />
      </View>
      <FTouchableOpacity
        accessibilityRole="button"
        activeOpacity={0.6}
        hitSlop={reach}
        onPress={openPolicies}
        style={[section.row, styles.more]}
      >
        <FText weight={500} style={styles.moreText}>
          {CONSTANTS.VIEW_MORE}
        </FText>
        <Glyph name="chevron-right" size={24} color={Color.LINK} />
      </FTouchableOpacity>
    </View>
  );
}

function Time({ label, value }: { label: string; value?: string }) {
  return (
    // `collapsable={false}` makes screen readers on phones read the time after its label.
    <View collapsable={false} style={styles.time}>
      <FText style={styles.label}>{label}</FText>
      <FText weight={700}>{value}</FText>
    </View>
  );
}

const styles = StyleSheet.create({
  times: { flexDirection: 'row', marginVertical: DP._16 },
  time: { flex: 1, gap: DP._4 },
  label: { fontSize: DP._12, color: Color.GREY_7C },
  more: { paddingTop: DP._12, borderTopWidth: 1, borderTopColor: Color.GREY_E8 },
  moreText: { color: Color.LINK },
});
