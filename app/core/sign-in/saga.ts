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

/** Within this time a second press means the first one. Later the guest has given up on an answer. */
const DOUBLE_PRESS = 5000;

const signedIn = createAction('login/signedIn');

/** Runs in the store of one sign-in form. What outlives the form goes to the app's store. */
export function* loginSaga() {
  yield* fork(oncePressed, sendOTP, sendPassword);
  // Each password voids the one before.
  yield* takeLeading(resendOTP, resendPassword);
  yield* fork(oncePressed, validateOTP, validatePassword);
}

/**
 * Earlier workers go on, because the first answer counts. They also go on after the form has closed:
 * an accepted password has signed the guest in at the server.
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
      // A password for the number before the change is of no use, nor is a second one.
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
      // A guest who went back to change the number does not sign in with the old one.
      end: take([updateOtpSent, signedIn]),
    });
    // Another form or tab may have signed somebody in meanwhile.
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

/** The whole state of the form's own store. */
const selectForm = (state: LoginState) => state;

const phoneOf = ({ countryCode, isoCode, mobileNumber }: LoginState) => ({
  countryCode,
  isoCode,
  mobile: mobileNumber,
});

const referralOf = ({ referralCode }: LoginState) => (referralCode ? { referralCode } : {});

const messageOf = (error: unknown) => messageFor(error, ERROR_MESSAGE.TRY_AGAIN_LATER);
