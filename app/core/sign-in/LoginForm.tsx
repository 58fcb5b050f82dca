import { Toast } from '@tarvilo/base';
import { FText } from '@tarvilo/ui-kit';
import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useLocalReducer } from '#/lib/hooks/useLocalReducer';
import { LOGIN_SHEET } from '#/lib/texts/literals/loginSheet';
import { Color } from '#/lib/theme/color';
import { DP } from '#/lib/theme/dp';
import { CountrySelector } from './CountrySelector';
import { LoginComponent } from './LoginComponent';
import { OTPComponent } from './OTPComponent';
import { loginSaga } from './saga';
import {
  loginSlice,
  toggleCountrySelector,
  toggleReferralCodeInput,
  updateCountryCode,
  updateReferralCode,
} from './slice';
import { type LoginUiProps } from './types';

export default function LoginForm({
  title,
  subTitle,
  buttonLabel,
  labelStyle,
  style,
  paddingBottom = DP._24,
  onFocus,
  onBlur,
  isReferralEnable = true,
  initialReferralCode,
  setIsOtpView,
  showToastError = false,
}: LoginUiProps) {
  const { localState: form, localDispatch: dispatch } = useLocalReducer(loginSlice, loginSaga);
  const { otpSent, showReferralCodeInput } = form;
  const { serverError } = form.error;

  const tellStep = useEffectEvent(() => {
    setIsOtpView?.(otpSent);
  });
  useEffect(() => tellStep(), [otpSent]);

  const fillIn = useEffectEvent((code: string) => {
    if (!showReferralCodeInput) dispatch(toggleReferralCodeInput());
    dispatch(updateReferralCode(code));
  });
  useEffect(() => {
    if (initialReferralCode) fillIn(initialReferralCode);
  }, [initialReferralCode]);

  useEffect(() => {
    if (showToastError && serverError) Toast.show(serverError, true);
  }, [showToastError, serverError]);

  const heading = otpSent ? LOGIN_SHEET.ALMOST_THERE : title;
  const shared = { form, dispatch, onFocus, onBlur };

  return (
    <View style={[styles.form, { paddingBottom }, style]}>
      {form.countrySelector ? (
        <CountrySelector
          onBack={() => dispatch(toggleCountrySelector(false))}
          onCountryCodeSelect={(choice) => dispatch(updateCountryCode(choice))}
        />
      ) : (
        <ScrollView
          // Makes the first tap press a button, even while the keyboard is open.
          keyboardShouldPersistTaps="handled"
          style={styles.steps}
          contentContainerStyle={styles.step}
        >
          {!!heading && (
            <FText role="heading" weight={700} style={styles.title}>
              {heading}
            </FText>
          )}
          {!otpSent && !!subTitle && <FText style={styles.subTitle}>{subTitle}</FText>}
          {!showToastError && !!serverError && (
            <FText role="alert" style={styles.error}>
              {serverError}
            </FText>
          )}
          {otpSent ? (
            <OTPComponent {...shared} />
          ) : (
            <LoginComponent
              {...shared}
              buttonLabel={buttonLabel || LOGIN_SHEET.CONTINUE}
              labelStyle={labelStyle}
              isReferralEnable={isReferralEnable}
            />
          )}
        </ScrollView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  form: { flexShrink: 1 },
  // Shrinks and scrolls if a keyboard or a low window leaves too little room.
  steps: { flexGrow: 0, flexShrink: 1, marginTop: -DP._8 },
  // Room for the label of the first field, which extends above the field.
  step: { gap: DP._16, paddingTop: DP._8, paddingHorizontal: DP._16 },
  title: { fontSize: DP._16 },
  // The negative margin moves the subtitle closer to the title than to the field.
  subTitle: { marginTop: -DP._8, fontSize: DP._14, lineHeight: DP._20, color: Color.GREY_7C },
  error: { fontSize: DP._14, color: Color.REDDISH },
});
