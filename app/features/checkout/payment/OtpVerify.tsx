import { Button, FText, FTouchableOpacity, TextField, useAnnouncement } from '@tarvilo/ui-kit';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSheetKeyboard } from '#/core/components';
import { Color, Strings, Utils } from '#/core/constants';
import { selectPaymentState } from '#/state/property/selectors';
import { useAppSelector } from '#/state/store/hooks';
import { selectTraveller } from './selectors';

const { ENTER_OTP, RESEND_OTP } = Strings.LOGIN_SHEET;
const LENGTH = 6;

interface OtpVerifyProps {
  resendOtp: () => void;
  conformBooking: (otp: string) => void;
  errMessage?: string;
}

/**
 * Asks for the one-time password that the guest needs to book without paying now. This component
 * must be inside a sheet.
 */
export function OtpVerify({ resendOtp, conformBooking, errMessage = '' }: OtpVerifyProps) {
  const { otpMessage = '' } = useAppSelector(selectPaymentState);
  const { countryCode, mobile } = useAppSelector(selectTraveller);
  const keyboard = useSheetKeyboard();
  const [otp, setOtp] = useState('');
  const [isIncomplete, setIsIncomplete] = useState(false);
  const error = isIncomplete ? 'Please enter valid OTP' : errMessage;
  const note = error || otpMessage;
  useAnnouncement(otpMessage);
  useAnnouncement(error);

  function onVerifyOTPPress() {
    setIsIncomplete(otp.length !== LENGTH);
    if (otp.length === LENGTH) conformBooking(otp);
  }

  function resend() {
    setIsIncomplete(false);
    setOtp('');
    resendOtp();
  }

  return (
    <View style={styles.panel}>
      <FText role="heading" weight={500} style={styles.title}>
        {`${otpMessage ? `A ${LENGTH} digit OTP is sent on` : 'Please confirm your number'}\n`}
        {`${Utils.toDialCode(countryCode)}-${mobile}`}
      </FText>
      <TextField
        label={ENTER_OTP}
        value={otp}
        onChangeText={(text) => setOtp(Utils.readOtp(text))}
        inputMode="numeric"
        autoComplete="one-time-code"
        error={error !== ''}
        onSubmitEditing={onVerifyOTPPress}
        mainContainerStyle={styles.field}
        {...keyboard}
      />
      {/* Render this view even if it is empty, because browsers announce changes only in an element
          that already exists. */}
      <View role="status">
        {note !== '' && <FText style={[styles.note, !!error && styles.error]}>{note}</FText>}
      </View>
      <FTouchableOpacity accessibilityRole="button" hitSlop={12} onPress={resend}>
        <FText style={styles.resend}>{RESEND_OTP}</FText>
      </FTouchableOpacity>
      <Button
        textFont="bold"
        textStyle={styles.confirmText}
        onPress={onVerifyOTPPress}
        style={styles.confirm}
      >
        Confirm booking
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { alignItems: 'center', padding: 16 },
  title: { fontSize: 16, textAlign: 'center' },
  field: { width: '50%', marginVertical: 36 },
  note: { marginBottom: 12, textAlign: 'center', color: Color.GREEN_00 },
  error: { color: Color.REDDISH },
  resend: { fontSize: 16, color: Color.LINK },
  confirm: { alignSelf: 'stretch', marginTop: 16 },
  confirmText: { fontSize: 16 },
});
