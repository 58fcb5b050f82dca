import { TextField } from '@tarvilo/ui-kit';
import { type TextInput } from 'react-native';
import { useAutoFocus } from '#/lib/hooks/useAutoFocus';
import { LOGIN_SHEET } from '#/lib/texts/literals/loginSheet';
import { Color } from '#/lib/theme/color';
import { checkPhoneNumber } from '#/lib/utils/phone';
import { readCode } from '#/lib/utils/validation';
import { LoginContinueButtonClicked } from '../analytics/profileEvents';
import { DialCode } from '../components/DialCode';
import { LinkButton } from './LinkButton';
import {
  sendOTP,
  toggleCountrySelector,
  toggleReferralCodeInput,
  updateFullName,
  updateLoginError,
  updateMobileNumber,
  updateReferralCode,
  verifyLoginData,
} from './slice';
import { SubmitButton } from './SubmitButton';
import { type LoginUiProps, type StepProps } from './types';

interface LoginComponentProps extends StepProps {
  buttonLabel: string;
  labelStyle: LoginUiProps['labelStyle'];
  isReferralEnable: boolean;
}

/** The first step: the guest's phone number and, for new guests, a friend's referral code. */
export function LoginComponent({
  form,
  dispatch,
  onFocus,
  onBlur,
  buttonLabel,
  labelStyle,
  isReferralEnable,
}: LoginComponentProps) {
  const { countryCode, mobileNumber, referralCode, fullName, error } = form;
  const numberField = useAutoFocus<TextInput>(300);

  function checkNumber() {
    onBlur?.();
    const mobileNumberError = checkPhoneNumber(countryCode, mobileNumber);
    if (mobileNumberError) dispatch(updateLoginError({ mobileNumberError }));
  }

  function submit() {
    LoginContinueButtonClicked({ screenName: 'Login sheet' });
    dispatch(verifyLoginData());
    dispatch(sendOTP());
    if (checkPhoneNumber(countryCode, mobileNumber)) numberField.current?.focus();
  }

  return (
    <>
      <TextField
        ref={numberField}
        label={LOGIN_SHEET.MOBILE_NUMBER}
        value={mobileNumber}
        onChangeText={(text) => dispatch(updateMobileNumber(text))}
        inputMode="numeric"
        autoComplete="tel-national"
        returnKeyType="done"
        error={!!error.mobileNumberError}
        // Always leave room for the error message. The app checks the field when the guest presses
        // something else. A message that needs new room would move that button away.
        helperText={error.mobileNumberError || ' '}
        onFocus={onFocus}
        onBlur={checkNumber}
        blurOnSubmit={false}
        onSubmitEditing={submit}
        labelStyle={labelStyle}
        labelDirtyLeft={-52}
        iconStyle={DialCode.box}
        icon={<DialCode code={countryCode} onPress={() => dispatch(toggleCountrySelector(true))} />}
      />
      {form.showReferralCodeInput && (
        <>
          <TextField
            label={LOGIN_SHEET.REFERRAL_CODE_LABEL}
            value={referralCode}
            onChangeText={(text) => dispatch(updateReferralCode(readCode(text, 8)))}
            autoCapitalize="characters"
            onFocus={onFocus}
            onBlur={onBlur}
            blurOnSubmit={false}
            onSubmitEditing={submit}
          />
          <TextField
            label={
              referralCode
                ? LOGIN_SHEET.FULL_NAME
                : `${LOGIN_SHEET.FULL_NAME} ${LOGIN_SHEET.OPTIONAL}`
            }
            value={fullName}
            onChangeText={(text) => dispatch(updateFullName(text))}
            autoCapitalize="words"
            autoComplete="name"
            error={!!error.fullNameError}
            helperText={error.fullNameError}
            onFocus={onFocus}
            onBlur={onBlur}
            blurOnSubmit={false}
            onSubmitEditing={submit}
          />
        </>
      )}
      <SubmitButton isLoading={form.isLoading} onPress={submit}>
        {buttonLabel}
      </SubmitButton>
      {isReferralEnable && !form.showReferralCodeInput && (
        <LinkButton color={Color.DODGER_BLUE} onPress={() => dispatch(toggleReferralCodeInput())}>
          {LOGIN_SHEET.HAVE_A_REFERRAL_CODE}
        </LinkButton>
      )}
    </>
  );
}
