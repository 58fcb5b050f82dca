/*
 * Shows an email form and, once the server has accepted the address, a message in its place. The
 * state of the request lives in a local copy of `subscribeDealSlice`: a valid submit dispatches
 * `subscribeDeal`, the saga calls the API, and the outcome comes back through `localState`. A
 * failure leaves the form in place for another try. Success is also reported to the app's store,
 * where the offers keep a flag of their own.
 */
import { FImage, FText, TextField } from '@tarvilo/ui-kit';
import { useEffect, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { SubscriberEvent } from '#/core/analytics';
import {
  Color,
  DP,
  ImageConst,
  Strings,
  useAutoFocus,
  useLocalReducer,
  Utils,
} from '#/core/constants';
import { SubmitButton } from '#/core/sign-in/SubmitButton';
import { subscribeDealSuccess } from '#/state/offers/slice';
import { selectUserData } from '#/state/profile/selectors';
import { useAppDispatch, useAppSelector } from '#/state/store/hooks';
import { subscribeDeal, subscribeDealSaga, subscribeDealSlice } from './subscribeDeal';

const texts = Strings.OFFER;

/** The form that subscribes the guest to the mailing list for deals. */
export default function SubscribeDeals() {
  const dispatch = useAppDispatch();
  const { localState, localDispatch } = useLocalReducer(subscribeDealSlice, subscribeDealSaga);
  const { isSending, showSuccessModal, modalMessage } = localState;

  // This action comes from the offers slice, not from the local slice, which has one of the same
  // name. The local one switches this view to the message; this one tells the rest of the app.
  useEffect(() => {
    if (showSuccessModal) dispatch(subscribeDealSuccess());
  }, [dispatch, showSuccessModal]);

  return (
    <View style={styles.content}>
      {showSuccessModal ? (
        <Success message={modalMessage} />
      ) : (
        <Form isSending={isSending} onSubmit={(email) => localDispatch(subscribeDeal({ email }))} />
      )}
    </View>
  );
}

interface FormProps {
  isSending: boolean;
  onSubmit: (email: string) => void;
}

function Form({ isSending, onSubmit }: FormProps) {
  // The email of the profile is just the starting value. The selector runs on each render, but
  // `useState` ignores the later results, so a profile update does not overwrite what the guest
  // has typed.
  const [email, setEmail] = useState(useAppSelector(selectUserData).email ?? '');
  const [error, setError] = useState('');
  const field = useAutoFocus<TextInput>();

  // Serves both the button and the submit key of the keyboard. The event is sent before the check,
  // so it counts rejected attempts too. `setError` also runs for a valid address, to clear an
  // earlier message. The address is trimmed again here, because `handleEmailCheck` returns a
  // message and not the trimmed text.
  function submit() {
    SubscriberEvent({ email, subscriber_date: `$D_${Utils.convertDateToEpoch(Date.now())}` });
    const message = handleEmailCheck(email);
    setError(message);
    if (!message) onSubmit(email.trim());
  }

  return (
    <>
      <FText weight={500} role="heading" style={styles.title}>
        {texts.NEVER_MISS_A_DEAL}
      </FText>
      <FText style={styles.subTitle}>{texts.GET_DEALS_RIGHT_IN_YOUR_INBOX}</FText>
      <TextField
        ref={field}
        label="Email"
        keyboardType="email-address"
        autoCapitalize="none"
        autoComplete="email"
        value={email}
        onChangeText={setEmail}
        blurOnSubmit={false}
        onSubmitEditing={submit}
        error={!!error}
        helperText={error}
      />
      <View style={styles.button}>
        <SubmitButton isLoading={isSending} onPress={submit}>
          {texts.SUBSCRIBE}
        </SubmitButton>
      </View>
    </>
  );
}

const Success = ({ message }: { message: string }) => (
  <View style={styles.success}>
    <View style={styles.badge}>
      <FImage source={ImageConst.checkWhiteTick()} width={50} height={36} resizeMode="contain" />
    </View>
    <FText role="status" style={styles.message}>
      {Utils.removeHtmlTags(message)}
    </FText>
    <FImage
      source={ImageConst.subsDealsBackgroundImage()}
      resizeMode="cover"
      style={styles.landscape}
    />
  </View>
);

/** Returns the error of an email address, or "" if it is valid. Spaces around it are allowed. */
export function handleEmailCheck(email: string) {
  const isAddress = Utils.EMAIL_REGEX.test(email.trim());
  return isAddress ? '' : Strings.ERROR.EMPTY_EMAIL_ERROR;
}

const styles = StyleSheet.create({
  content: {
    minHeight: 200,
    paddingTop: DP._20,
    paddingHorizontal: DP._16,
    paddingBottom: DP._25,
    backgroundColor: Color.WHITE,
  },
  title: { fontSize: DP._16, color: Color.BLACK_21 },
  subTitle: { marginBottom: DP._24, fontSize: DP._12, color: Color.BLACK_21 },
  button: { marginTop: DP._16, marginBottom: DP._24 },
  success: { minHeight: 200, alignItems: 'center', justifyContent: 'center' },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: DP._80,
    height: DP._80,
    marginVertical: DP._20,
    borderRadius: DP._40,
    backgroundColor: Color.BRIGHT_SUN,
  },
  message: { textAlign: 'center' },
  landscape: { width: '100%', height: DP._100 },
});
