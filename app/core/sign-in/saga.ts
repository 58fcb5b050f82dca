import { createAction } from '@reduxjs/toolkit';
import { logError, Toast } from '@tarvilo/base';
import {
  call,
  delay,
  fork,
  join,
  put,
  race,
  select,
  spawn,
  take,
  takeLeading,
} from 'typed-redux-saga';
import { ERROR_MESSAGE } from '#/lib/texts/errorMessages';
import { selectCleverTapId } from '#/state/app/selectors';
import { store } from '#/state/store/storeRef';
import { InvalidPhoneNumber, LogLogin, LogSignup, SignInFailed } from '../analytics/profileEvents';
import { messageFor } from '../errors/ApiError';
import { LoginAPI, type LoginResponse } from './api';
import { isOfThisSession } from './session';
import { signIn } from './signIn';
import {
  clearAllErrors,
  type LoginState,
  resendEnded,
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

/**
 * In milliseconds. Within this time a second press is part of a double press. A later press means
 * that the guest has given up waiting for the answer.
 */
const DOUBLE_PRESS = 5000;

const signedIn = createAction('login/signedIn');

/**
 * Runs in the local store of one sign-in form. Data that is needed after the form has closed goes
 * to the app's store.
 */
export function* loginSaga() {
  yield* fork(oncePressed, sendOTP, sendPassword);
  // Ignore presses while this runs, because a new password makes the last one invalid.
  yield* takeLeading(resendOTP, resendPassword);
  yield* fork(oncePressed, validateOTP, validatePassword);
}

/**
 * Ignores further presses while the worker runs, but for no longer than `DOUBLE_PRESS`. A slow
 * request is not cancelled: the first answer counts, even if the form is closed by then, because
 * the server may have signed the guest in.
 */
function* oncePressed({ type }: { type: string }, worker: () => Generator) {
  while (true) {
    yield* take(type);
    const task = yield* spawn(worker);
    yield* race([join(task), delay(DOUBLE_PRESS)]);
  }
}

function* sendPassword() {
  const form = yield* select(selectForm);
  if (!form.isDataValid) return;
  const { firstName, lastName, referralCode } = form;

  yield* put(toggleLoader(true));
  yield* put(clearAllErrors());
  try {
    const { reply } = yield* race({
      reply: call(LoginAPI.userLogin, { ...phoneOf(form), firstName, lastName, referralCode }),
      // Stop if the guest changes the number, or if another request has sent a password.
      end: take([updateMobileNumber, toggleCountrySelector, updateOtpSent]),
    });
    if (!reply) return;
    yield* put(updateWhatsAppDeepLink(reply.data.whatsAppOtpMsg));
    yield* put(updateOtpSent(true));
  } catch (error) {
    logError('The one-time password was not sent', error);
    InvalidPhoneNumber({ method: 'phone' });
    yield* put(updateLoginError({ serverError: messageOf(error) }));
  } finally {
    yield* put(toggleLoader(false));
  }
}

function* resendPassword() {
  const form = yield* select(selectForm);

  yield* put(clearAllErrors());
  try {
    const { hasLeft } = yield* race({
      reply: call(LoginAPI.resendOTP, { ...phoneOf(form), ...referralOf(form) }),
      hasLeft: take(updateOtpSent),
    });
    if (!hasLeft) yield* put(startTimer());
  } catch (error) {
    yield* put(updateLoginError({ serverError: messageOf(error) }));
  } finally {
    yield* put(resendEnded());
  }
}

function* validatePassword() {
  const form = yield* select(selectForm);
  if (!form.otp) {
    yield* put(updateLoginError({ otpError: 'Please enter OTP.' }));
    return;
  }

  yield* put(clearAllErrors());
  yield* put(toggleLoader(true));
  const sentAt = performance.now();
  try {
    const { reply } = yield* race({
      reply: call(LoginAPI.validateOTP, {
        ...phoneOf(form),
        otp: form.otp,
        whatsAppOptIn: false,
        cleverTapId: selectCleverTapId(store.getState()),
        isPushProfile: true,
        ...referralOf(form),
      }),
      // Stop if the guest goes back to change the number, because they must not sign in with the
      // old number.
      end: take([updateOtpSent, signedIn]),
    });
    // Another form or tab may have signed somebody in since the request.
    if (!reply || !isOfThisSession(sentAt)) return;
    openSession(reply.data, form.mobileNumber);
    yield* put(signedIn());
  } catch (error) {
    yield* put(updateLoginError({ otpError: messageOf(error) }));
    SignInFailed({ method: 'phone' });
    logError('The one-time password was refused', error);
  } finally {
    yield* put(toggleLoader(false));
  }
}

function openSession(data: LoginResponse, phoneNumber: string) {
  const { isProfileComplete, referralError, showWelcomeScreen } = data;
  signIn({ userData: data, isProfileComplete }, showWelcomeScreen);
  if (referralError) setTimeout(() => Toast.show(referralError, true), 1000);

  const track = data.isNewUser ? LogSignup : LogLogin;
  track({ available_tarvcredits: data.zezeVodode, phoneNumber });
}

/** The form is the whole state of its local store. */
const selectForm = (state: LoginState) => state;

const phoneOf = ({ countryCode, isoCode, mobileNumber }: LoginState) => ({
  countryCode,
  isoCode,
  mobile: mobileNumber,
});

const referralOf = ({ referralCode }: LoginState) => (referralCode ? { referralCode } : {});

const messageOf = (error: unknown) => messageFor(error, ERROR_MESSAGE.TRY_AGAIN_LATER);
