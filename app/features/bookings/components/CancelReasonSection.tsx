import { Toast } from '@tarvilo/base';
import { ConsumerComps, FText, FTouchableOpacity, TextField } from '@tarvilo/ui-kit';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Color, DP } from '#/core/constants';
import { CONSTANTS, OtherCancellationReason } from '#/state/booking/constants';

interface CancelReasonSectionProps {
  cancelBookingConfirm: (reason: string, text: string) => void;
  cancelReasons?: string[];
  allowOtherReason?: boolean;
}

export function CancelReasonSection({
  cancelBookingConfirm,
  cancelReasons = [],
  allowOtherReason = false,
}: CancelReasonSectionProps) {
  const [reason, setReason] = useState('');
  const [text, setText] = useState('');
  const reasons = cancelReasons.map((name) => ({ name, value: name }));
  const isOther = allowOtherReason && reason === OtherCancellationReason.value;

  function confirm() {
    if (reason) cancelBookingConfirm(reason, text);
    else Toast.show(CONSTANTS.INVALID_REASON_ERROR);
  }

  return (
    <>
      <View style={styles.header}>
        <FText role="heading" style={styles.title}>
          {CONSTANTS.PLEASE_LET_US_KNOW_WHY}
        </FText>
      </View>
      <ScrollView keyboardShouldPersistTaps="handled" style={styles.reasons}>
        <View style={styles.list}>
          <ConsumerComps.RadioGroup
            data={allowOtherReason ? [...reasons, OtherCancellationReason] : reasons}
            selectedVal={reason}
            onItemSelect={setReason}
            radioButtonAlignment="left"
            containerStyle={styles.group}
            textStyle={styles.reason}
          />
          {isOther && (
            <TextField
              multiline
              autoFocus
              placeholder={CONSTANTS.REQUEST_MORE_INFO}
              value={text}
              onChangeText={setText}
              // The text becomes part of a URL, which must not get too long. Encoding may turn one
              // character into nine.
              maxLength={500}
              containerStyle={styles.field}
              inputStyle={styles.input}
            />
          )}
        </View>
      </ScrollView>
      <FTouchableOpacity
        accessibilityRole="button"
        activeOpacity={0.6}
        onPress={confirm}
        style={styles.confirm}
      >
        <FText weight={500} style={styles.confirmText}>
          {CONSTANTS.CANCEL_BOOKING}
        </FText>
      </FTouchableOpacity>
    </>
  );
}

const styles = StyleSheet.create({
  header: {
    padding: DP._16,
    borderTopLeftRadius: DP._20,
    borderTopRightRadius: DP._20,
    backgroundColor: Color.THEME_BLUE,
  },
  title: { fontSize: DP._16, color: Color.WHITE },
  reasons: { flexGrow: 0, backgroundColor: Color.GREY_F5 },
  list: { gap: DP._16, padding: DP._16 },
  group: { gap: DP._16 },
  reason: { fontFamily: 'Roboto-Bold', fontSize: DP._14 },
  field: { backgroundColor: Color.WHITE },
  input: { height: DP._90 },
  confirm: { alignItems: 'center', paddingTop: DP._16, paddingBottom: DP._8 },
  confirmText: { fontSize: DP._14, color: Color.LINK },
});
