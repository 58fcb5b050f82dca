import { FText } from '@tarvilo/ui-kit';
import { Pressable, StyleSheet, View } from 'react-native';
import { Color, DP, Strings, Utils } from '#/core/constants';
import { type SearchCardRecord } from '#/state/search/types';

interface StayFieldsProps {
  stay: SearchCardRecord;
  onPressCheckIn: () => void;
  onPressCheckOut: () => void;
  onPressGuests: () => void;
}

const { CHECKIN, CHECKOUT, GUEST, GUESTS } = Strings.CALENDAR.SEARCH_CARD;

/** Check-in, check-out and guests side by side. */
export function StayFields({
  stay: { displayCheckIn, displayCheckOut, guests },
  onPressCheckIn,
  onPressCheckOut,
  onPressGuests,
}: StayFieldsProps) {
  return (
    <View style={styles.row}>
      <StayField
        label={CHECKIN}
        value={displayCheckIn}
        onPress={onPressCheckIn}
        testIDs={{ button: 'button-checkIn', label: 'lable-checkIn', value: 'value-checkin' }}
      />
      <View style={styles.divider} />
      <StayField
        label={CHECKOUT}
        value={displayCheckOut}
        onPress={onPressCheckOut}
        testIDs={{ button: 'button-checkOut', label: 'lable-checkOut', value: 'value-checkout' }}
      />
      <View style={styles.divider} />
      <StayField
        label={GUESTS}
        value={Utils.getPluralText(guests || 1, GUEST, false, true)}
        onPress={onPressGuests}
        testIDs={{ button: 'button-guest', label: 'lable-guest', value: 'value-guest' }}
      />
    </View>
  );
}

interface StayFieldProps {
  label: string;
  value?: string;
  onPress: () => void;
  testIDs: Record<'button' | 'label' | 'value', string>;
}

function StayField({ label, value, onPress, testIDs }: StayFieldProps) {
  return (
    <Pressable
      testID={Utils.tID(testIDs.button)}
      accessibilityRole="button"
      accessibilityLabel={`${label}, ${value}`}
      onPress={onPress}
      style={({ pressed }) => [styles.field, pressed && styles.pressed]}
    >
      <FText testID={Utils.tID(testIDs.label)} style={styles.label}>
        {label}
      </FText>
      <FText testID={Utils.tID(testIDs.value)} numberOfLines={2} weight={500} style={styles.value}>
        {value}
      </FText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    borderBottomWidth: DP._1,
    borderBottomColor: Color.GREY_E8,
  },
  divider: { width: DP._1, backgroundColor: Color.GREY_E8 },
  // Narrow enough for a date with its year on a small phone.
  field: { flex: 1, gap: DP._4, paddingVertical: DP._12, paddingLeft: DP._12 },
  pressed: { opacity: 0.5 },
  label: { fontSize: DP._12, color: Color.GREY_7C },
  value: { fontSize: DP._13, color: Color.DARK_BLUE_GREY },
});
