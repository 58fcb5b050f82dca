import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { settings } from '#/lib/settings';
import { Color } from '#/lib/theme/color';
import { hideAppLevelCaptcha, sendAppLevelCaptchaResponse } from '#/state/app/slice';
import { useAppDispatch, useAppSelector } from '#/state/store/hooks';
import { LoaderSize, LoadingSpinner } from '../components/LoadingSpinner';
import { GoogleReCaptcha } from './GoogleReCaptcha';
import { TopLayer } from './TopLayer';

const pageAddress = `${settings.website}/rate-proxy/user/test`;

/** The page of the human check posts these messages if it has no token. */
const withoutToken = ['cancel', 'error', 'expired'];

/** Covers all screens while the server doubts that the guest is human. */
export const ConfirmGoogleCaptcha = () =>
  useAppSelector(({ appReducer }) => appReducer.showAppLevelCaptcha) && <HumanCheck />;

function HumanCheck() {
  const dispatch = useAppDispatch();
  /**
   * Keep covering the screens until the server has checked the token: any request before that would
   * trigger another check.
   */
  const [isAnswered, setIsAnswered] = useState(false);
  const siteKey = useAppSelector(({ appReducer }) => appReducer.recaptchaKey);

  function finish(message: string) {
    if (!message) return;
    if (withoutToken.includes(message)) {
      dispatch(hideAppLevelCaptcha());
    } else {
      setIsAnswered(true);
      dispatch(sendAppLevelCaptchaResponse(message));
    }
  }

  return (
    <TopLayer name="Human check">
      <View style={styles.backdrop}>
        {isAnswered ? (
          <LoadingSpinner size={LoaderSize.LARGE} activeColor={Color.WHITE} />
        ) : (
          <GoogleReCaptcha
            url={pageAddress}
            siteKey={siteKey}
            languageCode="en"
            onMessage={finish}
          />
        )}
      </View>
    </TopLayer>
  );
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, justifyContent: 'center', backgroundColor: Color.BLACK_05 },
});
