import { logError, Toast } from '@tarvilo/base';
import { call, put, race, select, take, takeLatest } from 'redux-saga/effects';
import { InvalidPhoneNumber, LogLogin, LogSignup, SignInFailed } from '../analytics/profileEvents';
import { selectCleverTapId } from '#/state/app/selectors';
import { forgetGuest } from '#/state/app/slice';
import { ApiError } from '../errors/ApiError';
import {
  guestSignedIn,
  toggleLoggedIn,
  updateIsProfileComplete,
  updateUserData,
} from '#/state/profile/slice';
import { store } from '#/state/store/storeRef';
import { ERROR_MESSAGE } from '#/lib/texts/errorMessages';
import { LoginAPI, type LoginReply, type LoginResponse } from './api';
import {
  clearAllErrors,
  type LoginState,
  resendOTP,
  sendOTP,
  startTimer,
  toggleCountrySelector,
  toggleLoader,
  updateLoginError,
  updateMobileNumber,
  updateOtpSent,
  updateWhatsAppDeepLink,
  validateOTP,
} from './slice';

/** Runs in the store of one sign-in form. What outlives the form goes to the app's store. */
export function* loginSaga() {
  yield takeLatest(sendOTP, sendPassword);
  yield takeLatest(resendOTP, resendPassword);
  yield takeLatest(validateOTP, validatePassword);
}

function* sendPassword() {
  const form: LoginState = yield select();
  if (!form.isDataValid) return;
  const { firstName, lastName, referralCode } = form;

  yield put(toggleLoader(true));
  yield put(clearAllErrors());
  try {
    const { reply }: { reply?: LoginReply } = yield race({
      reply: call(LoginAPI.userLogin, { ...phoneOf(form), firstName, lastName, referralCode }),
      // A password for the number before the change is of no use.
      change: take([updateMobileNumber, toggleCountrySelector]),
    });
    if (!reply) return;
    yield put(updateWhatsAppDeepLink(reply.data.whatsAppOtpMsg));
    yield put(updateOtpSent(true));
  } catch (error) {
    logError('The one-time password was not sent', error);
    InvalidPhoneNumber({ method: 'phone' });
    yield put(updateLoginError({ serverError: messageOf(error) }));
  } finally {
    yield put(toggleLoader(false));
  }
}

function* resendPassword() {
  const form: LoginState = yield select();

  yield put(clearAllErrors());
  try {
    yield call(LoginAPI.resendOTP, { ...phoneOf(form), ...referralOf(form) });
    yield put(startTimer());
  } catch (error) {
    yield put(updateLoginError({ serverError: messageOf(error) }));
  } finally {
    yield put(toggleLoader(false));
  }
}

function* validatePassword() {
  const form: LoginState = yield select();
  if (!form.otp) {
    yield put(updateLoginError({ otpError: 'Please enter OTP.' }));
    return;
  }

  yield put(clearAllErrors());
  yield put(toggleLoader(true));
  try {
    const { data }: { data: LoginResponse } = yield call(LoginAPI.validateOTP, {
      ...phoneOf(form),
      otp: form.otp,
      whatsAppOptIn: false,
      cleverTapId: selectCleverTapId(store.getState()),
      isPushProfile: true,
      ...referralOf(form),
    });
    openSession(data, form.mobileNumber);
  } catch (error) {
    yield put(updateLoginError({ otpError: messageOf(error) }));
    SignInFailed({ method: 'phone' });
    logError('The one-time password was refused', error);
  } finally {
    yield put(toggleLoader(false));
  }
}

function openSession(data: LoginResponse, phoneNumber: string) {
  // It may be somebody else who signs in after a session that merely ended.
  if (store.getState().appReducer.hasSessionEnded) store.dispatch(forgetGuest());
  store.dispatch(updateUserData({ userData: data, entryPoints: [] }));
  store.dispatch(updateIsProfileComplete(data.isProfileComplete));
  store.dispatch(guestSignedIn({ showWelcomeScreen: data.showWelcomeScreen }));
  const { referralError } = data;
  if (referralError) setTimeout(() => Toast.show(referralError, true), 1000);
  store.dispatch(toggleLoggedIn(true));

  const track = data.isNewUser ? LogSignup : LogLogin;
  track({ available_tarvcredits: data.zezeVodode, phoneNumber });
}

const phoneOf = ({ countryCode, isoCode, mobileNumber }: LoginState) => ({
  countryCode,
  isoCode,
  mobile: mobileNumber,
});

const referralOf = ({ referralCode }: LoginState) => (referralCode ? { referralCode } : {});

function messageOf(error: unknown) {
  // The guest has been told already.
  if (error instanceof ApiError.CommonApiError) return '';
  return (error as Error).message || ERROR_MESSAGE.TRY_AGAIN_LATER;
}
