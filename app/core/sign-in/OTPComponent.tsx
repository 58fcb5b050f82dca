import { DateFormat } from '@tarvilo/base';
import { FText, TextField } from '@tarvilo/ui-kit';
import { useEffect } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { useAutoFocus } from '#/lib/hooks/useAutoFocus';
import { useTimer } from '#/lib/hooks/useTimer';
import { LOGIN_SHEET } from '#/lib/texts/literals/loginSheet';
import { Color } from '#/lib/theme/color';
import { DP } from '#/lib/theme/dp';
import { readOtp } from '#/lib/utils/validation';
import {
  EditPhoneNumberClicked,
  OTPResendCtaClicked,
  OtpVerificationCtaClicked,
} from '../analytics/profileEvents';
import { LoaderSize, LoadingSpinner } from '../components/LoadingSpinner';
import { countdownText } from './countdownText';
import { GetOtpOnWhatsApp } from './GetOtpOnWhatsApp';
import { LinkButton } from './LinkButton';
import { resendOTP, resetTimer, updateOTP, updateOtpSent, validateOTP } from './slice';
import { SubmitButton } from './SubmitButton';
import { type StepProps } from './types';

const onThisSheet = { screenName: 'Login sheet' };

/** The second step: the one-time password that was sent to the guest. */
export function OTPComponent({ form, dispatch, onFocus, onBlur }: StepProps) {
  const { countryCode, mobileNumber, otp, otpWaitTime, error } = form;
  const otpField = useAutoFocus<TextInput>(500);
  const [, secondsLeft] = useTimer(otpWaitTime, DateFormat.COMPLETE_TIME);

  useEffect(() => {
    if (secondsLeft === 0) dispatch(resetTimer());
  }, [secondsLeft, dispatch]);

  useEffect(() => {
    if (error.otpError) otpField.current?.focus();
  }, [error.otpError, otpField]);

  function submit() {
    OtpVerificationCtaClicked(onThisSheet);
    dispatch(validateOTP());
  }

  function editNumber() {
    EditPhoneNumberClicked(onThisSheet);
    dispatch(updateOtpSent(false));
  }

  function resend() {
    OTPResendCtaClicked(onThisSheet);
    dispatch(resendOTP());
    otpField.current?.focus();
  }

  return (
    <>
      <FText style={styles.sentTo}>
        {LOGIN_SHEET.OTP_VERIFICATION_TITLE(countryCode, mobileNumber)}
      </FText>
      <LinkButton color={Color.DODGER_BLUE} onPress={editNumber}>
        {LOGIN_SHEET.EDIT_PHONE_NUMBER}
      </LinkButton>
      <TextField
        ref={otpField}
        label={LOGIN_SHEET.ENTER_OTP}
        value={otp}
        onChangeText={(text) => dispatch(updateOTP(readOtp(text)))}
        inputMode="numeric"
        autoComplete="one-time-code"
        topMargin={DP._8}
        selectTextOnFocus
        error={!!error.otpError}
        helperText={error.otpError}
        onFocus={onFocus}
        onBlur={onBlur}
        blurOnSubmit={false}
        onSubmitEditing={submit}
      />
      <SubmitButton isLoading={form.isLoading} onPress={submit}>
        {LOGIN_SHEET.VERIFY_OTP}
      </SubmitButton>
      {secondsLeft > 0 ? (
        <FText style={styles.countdown}>{countdownText(secondsLeft)}</FText>
      ) : (
        <View style={styles.otherWays}>
          {form.isResending ? (
            <LoadingSpinner size={LoaderSize.EXTRA_SMALL} />
          ) : (
            <LinkButton color={Color.LINK} onPress={resend}>
              {LOGIN_SHEET.RESEND_OTP}
            </LinkButton>
          )}
          <GetOtpOnWhatsApp link={form.whatsAppDeepLink} />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  sentTo: { textAlign: 'center', fontSize: DP._14 },
  countdown: { fontSize: DP._14, color: Color.GREY_7C },
  otherWays: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    alignItems: 'center',
    rowGap: DP._16,
  },
});
