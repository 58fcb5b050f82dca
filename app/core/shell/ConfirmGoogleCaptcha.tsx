import { Modal, StyleSheet, View } from 'react-native';
import { hideAppLevelCaptcha, sendAppLevelCaptchaResponse } from '#/state/app/slice';
import { settings } from '#/lib/settings';
import { useAppDispatch, useAppSelector } from '#/state/store/hooks';
import { Color } from '#/lib/theme/color';
import { GoogleReCaptcha } from './GoogleReCaptcha';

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

  return (
    // Only the page itself ends the check, not the phone's way back.
    <Modal visible={isVisible} transparent animationType="fade" onRequestClose={() => {}}>
      <View style={styles.backdrop}>
        {/* The modal itself fades out for a while, and may be needed again before it has gone. */}
        {isVisible && (
          <GoogleReCaptcha
            url={pageAddress}
            siteKey={siteKey}
            languageCode="en"
            onMessage={finish}
          />
        )}
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, backgroundColor: Color.BLACK_05 },
});
