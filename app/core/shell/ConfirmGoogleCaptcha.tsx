import { StyleSheet, View } from 'react-native';
import { settings } from '#/lib/settings';
import { Color } from '#/lib/theme/color';
import { hideAppLevelCaptcha, sendAppLevelCaptchaResponse } from '#/state/app/slice';
import { useAppDispatch, useAppSelector } from '#/state/store/hooks';
import { GoogleReCaptcha } from './GoogleReCaptcha';
import { TopLayer } from './TopLayer';

const pageAddress = `${settings.website}/rate-proxy/user/test`;

/** What the page posts when there is no token. */
const withoutToken = ['cancel', 'error', 'expired'];

/** Lies over every screen while the server doubts that the guest is human. */
export function ConfirmGoogleCaptcha() {
  const dispatch = useAppDispatch();
  const isVisible = useAppSelector(({ appReducer }) => appReducer.showAppLevelCaptcha);
  const siteKey = useAppSelector(({ appReducer }) => appReducer.recaptchaKey);

  function finish(message: string) {
    if (!message) return;
    dispatch(hideAppLevelCaptcha());
    if (!withoutToken.includes(message)) dispatch(sendAppLevelCaptchaResponse(message));
  }

  if (!isVisible) return null;

  return (
    <TopLayer name="Human check">
      <View style={styles.backdrop}>
        <GoogleReCaptcha url={pageAddress} siteKey={siteKey} languageCode="en" onMessage={finish} />
      </View>
    </TopLayer>
  );
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, backgroundColor: Color.BLACK_05 },
});
