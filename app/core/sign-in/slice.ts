/*
 * Holds what the guest types in the sign-in form, the errors below its fields and the progress of
 * the one-time password. Edits clear the error of their own field, and `verifyLoginData` then
 * checks number and name together and leaves its verdict in `isDataValid`. Requests to a server
 * are not made here: some actions change nothing and matter only to code that reacts to them.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { ERROR } from '#/lib/texts/literals/error';
import { splitFullName } from '#/lib/utils/names';
import { checkPhoneNumber, readPhoneNumber } from '#/lib/utils/phone';
import { validateName } from '#/lib/utils/validation';
import { type CountrySelection } from './CountryList';

/** The errors below the fields, and the server's message. A text is empty if there is no error. */
interface LoginErrors {
  mobileNumberError: string;
  fullNameError: string;
  serverError: string;
  otpError: string;
}

export interface LoginState {
  /** Without the country code. */
  mobileNumber: string;
  /**
   * With the plus sign, as in '+91'. It changes together with `isoCode` and `country`, in
   * `updateCountryCode`.
   */
  countryCode: string;
  isoCode: string;
  country: string;
  referralCode: string;
  fullName: string;
  firstName: string;
  lastName: string;
  error: LoginErrors;
  showReferralCodeInput: boolean;
  otp: string;
  /** A one-time password was sent, and the form asks for it. */
  otpSent: boolean;
  isLoading: boolean;
  /** The guest has requested a new password. */
  isResending: boolean;
  /** The list of countries is shown instead of the form. */
  countrySelector: boolean;
  /**
   * The verdict of the last `verifyLoginData`. Later edits do not update it, so dispatch that
   * action again before relying on it.
   */
  isDataValid: boolean;
  /** Seconds until the guest may request a new password. */
  otpWaitTime: number;
  whatsAppDeepLink: string;
}

/**
 * Shared by the initial state and `clearAllErrors`. Reducers may still write to `state.error`,
 * because Immer copies the object and leaves this constant as it is.
 */
const noErrors: LoginErrors = {
  mobileNumberError: '',
  fullNameError: '',
  serverError: '',
  otpError: '',
};

const OTP_WAIT_TIME = 30;

const initialState: LoginState = {
  mobileNumber: '',
  countryCode: '+91',
  isoCode: 'IN',
  country: 'India',
  referralCode: '',
  fullName: '',
  firstName: '',
  lastName: '',
  error: noErrors,
  showReferralCodeInput: false,
  otp: '',
  otpSent: false,
  isLoading: false,
  isResending: false,
  countrySelector: false,
  isDataValid: false,
  otpWaitTime: OTP_WAIT_TIME,
  whatsAppDeepLink: '',
};

/** The state of one sign-in form. It is in a local store that exists only as long as the form. */
export const loginSlice = createSlice({
  name: 'login',
  initialState,
  reducers: {
    // Leaves the state alone, so it has an effect only where something outside the slice reacts to
    // it. The same is true of `validateOTP`.
    sendOTP() {},
    resendOTP(state) {
      state.isResending = true;
      // Clear the field before the server answers, because the guest may type the new password
      // earlier.
      state.otp = '';
    },
    resendEnded(state) {
      state.isResending = false;
    },
    validateOTP() {},
    updateMobileNumber(state, { payload }: PayloadAction<string>) {
      state.mobileNumber = readPhoneNumber(state.countryCode, payload);
      state.error.mobileNumberError = '';
    },
    updateReferralCode(state, { payload }: PayloadAction<string>) {
      state.referralCode = payload;
      // An empty name is an error only together with a referral code, so the error goes when the
      // code does.
      if (!payload) state.error.fullNameError = '';
    },
    updateFullName(state, { payload }: PayloadAction<string>) {
      state.fullName = payload;
      state.error.fullNameError = '';
    },
    toggleReferralCodeInput(state) {
      state.showReferralCodeInput = !state.showReferralCodeInput;
    },
    updateLoginError(state, { payload }: PayloadAction<Partial<LoginErrors>>) {
      // Merges, so errors that the payload does not name stay. Pass an empty text to clear one.
      Object.assign(state.error, payload);
    },
    // Used in both directions, to the password step and back. Either way the typed password and
    // its errors go, while the errors of number and name stay.
    updateOtpSent(state, { payload }: PayloadAction<boolean>) {
      state.otpSent = payload;
      state.otp = '';
      state.error.serverError = '';
      state.error.otpError = '';
    },
    toggleLoader(state, { payload }: PayloadAction<boolean>) {
      state.isLoading = payload;
    },
    updateCountryCode(state, { payload }: PayloadAction<CountrySelection>) {
      state.country = payload.country;
      state.isoCode = payload.code;
      state.countryCode = payload.countryCode;
      state.countrySelector = false;
      // The stored number was read under the former country, so read it again under the new one.
      const number = readPhoneNumber(payload.countryCode, state.mobileNumber);
      state.mobileNumber = number;
      // An empty number gives an empty text, so choosing a country first shows no error.
      // '81234567', refused under +91, loses its error under +65.
      state.error.mobileNumberError = number && checkPhoneNumber(payload.countryCode, number);
    },
    toggleCountrySelector(state, { payload }: PayloadAction<boolean>) {
      state.countrySelector = payload;
    },
    verifyLoginData(state) {
      const { countryCode, mobileNumber, fullName, referralCode, error } = state;
      const { firstName, lastName } = splitFullName(fullName);

      const numberError = checkPhoneNumber(countryCode, mobileNumber);
      // Written only if the check fails. An error set through `updateLoginError` therefore
      // survives a well-formed number and keeps the data invalid until the guest edits the field.
      if (numberError) error.mobileNumberError = numberError;
      if (fullName) error.fullNameError = validateName(firstName, lastName);
      else if (referralCode) error.fullNameError = ERROR.EMPTY_NAME_ERROR;

      state.isDataValid = !error.mobileNumberError && !error.fullNameError;
      // The parts of the name are stored only once everything is valid, so a refused name never
      // reaches them.
      if (state.isDataValid && fullName) Object.assign(state, { firstName, lastName });
    },
    resetTimer(state) {
      // Ends the wait at once; `startTimer` sets it back to 30. No reducer here counts the seconds
      // down.
      state.otpWaitTime = 0;
    },
    startTimer(state) {
      state.otpWaitTime = OTP_WAIT_TIME;
    },
    updateOTP(state, { payload }: PayloadAction<string>) {
      state.otp = payload;
      state.error.otpError = '';
    },
    updateWhatsAppDeepLink(state, { payload }: PayloadAction<string>) {
      state.whatsAppDeepLink = payload;
    },
    clearAllErrors(state) {
      state.error = noErrors;
    },
  },
});

export const loginReducer = loginSlice.reducer;

export const {
  clearAllErrors,
  resendEnded,
  resendOTP,
  resetTimer,
  sendOTP,
  startTimer,
  toggleCountrySelector,
  toggleLoader,
  toggleReferralCodeInput,
  updateCountryCode,
  updateFullName,
  updateLoginError,
  updateMobileNumber,
  updateOTP,
  updateOtpSent,
  updateReferralCode,
  updateWhatsAppDeepLink,
  validateOTP,
  verifyLoginData,
} = loginSlice.actions;
