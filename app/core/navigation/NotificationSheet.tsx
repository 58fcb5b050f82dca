import { Button, FText, FTouchableOpacity } from '@tarvilo/ui-kit';
import { StyleSheet } from 'react-native';
import { NOTIFICATIONBOTTOMSHEET as texts } from '#/lib/texts/literals/notificationBottomSheet';
import { Color } from '#/lib/theme/color';
import { resetNotificationBottomSheetData } from '#/state/app/slice';
import { useAppDispatch, useAppSelector } from '#/state/store/hooks';
import { BottomPanel } from '../components/ModalSheet';
import { TopLayer } from '../shell/TopLayer';
import { navigateViaDeepLink } from './deepLinks';

/**
 * Asks a guest who is looking at hotels whether to open the link that has just arrived. Also
 * visible above an open dialog.
 */
export function NotificationSheet() {
  const dispatch = useAppDispatch();
  const { notificationPath, notificationParams, showNotificationBottomSheet } = useAppSelector(
    ({ appReducer }) => appReducer.notificationSheetData,
  );

  const close = () => dispatch(resetNotificationBottomSheetData());

  function followLink() {
    if (notificationPath !== null) {
      navigateViaDeepLink(notificationPath, notificationParams ?? {}, dispatch, false);
    }
    close();
  }

  if (!showNotificationBottomSheet) return null;

  return (
    <TopLayer name={texts.TAPPED_ON_NOTIFICATION} onRequestClose={close}>
      <BottomPanel onPressBeside={close} style={styles.sheet}>
        <FText weight={700} role="heading" style={styles.title}>
          {texts.TAPPED_ON_NOTIFICATION}
        </FText>
        <FText style={styles.text}>{texts.MIDDLE_OF_BOOKING}</FText>
        <Button onPress={close}>{texts.CONTINUE_BOOKING}</Button>
        <FTouchableOpacity accessibilityRole="button" onPress={followLink} style={styles.link}>
          <FText weight={500} style={styles.linkText}>
            {texts.SEE_NOTIFICATION}
          </FText>
        </FTouchableOpacity>
      </BottomPanel>
    </TopLayer>
  );
}

const styles = StyleSheet.create({
  sheet: { minHeight: 240, paddingHorizontal: 16, paddingTop: 24 },
  title: { fontSize: 18 },
  text: { fontSize: 14, marginTop: 8, marginBottom: 32, color: Color.GREY_75 },
  link: { alignItems: 'center', paddingVertical: 16 },
  linkText: { fontSize: 14, color: Color.LINK },
});
