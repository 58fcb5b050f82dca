import { Button, FText, FTouchableOpacity } from '@tarvilo/ui-kit';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { NOTIFICATIONBOTTOMSHEET as texts } from '#/lib/texts/literals/notificationBottomSheet';
import { Color } from '#/lib/theme/color';
import { resetNotificationBottomSheetData } from '#/state/app/slice';
import { useAppDispatch, useAppSelector } from '#/state/store/hooks';
import { FBottomSheet, type SheetHandle } from '../components/FBottomSheet';
import { navigateViaDeepLink } from './deepLinks';

/** Asks a guest who is looking at hotels whether to follow the link that just came. */
export function NotificationSheet() {
  const sheet = useRef<SheetHandle>(null);
  const dispatch = useAppDispatch();
  const { notificationPath, notificationParams, showNotificationBottomSheet } = useAppSelector(
    ({ appReducer }) => appReducer.notificationSheetData,
  );

  useEffect(() => {
    if (showNotificationBottomSheet) sheet.current?.present();
    else sheet.current?.dismiss();
  }, [showNotificationBottomSheet]);

  const close = () => dispatch(resetNotificationBottomSheetData());

  function followLink() {
    if (notificationPath !== null) {
      navigateViaDeepLink(notificationPath, notificationParams ?? {}, dispatch, false);
    }
    close();
  }

  return (
    <FBottomSheet ref={sheet} onDismiss={close}>
      <View style={styles.sheet}>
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
      </View>
    </FBottomSheet>
  );
}

const styles = StyleSheet.create({
  sheet: { height: 240, paddingHorizontal: 16, paddingTop: 24 },
  title: { fontSize: 18 },
  text: { fontSize: 14, marginTop: 8, marginBottom: 32, color: Color.GREY_75 },
  link: { alignItems: 'center', paddingVertical: 16 },
  linkText: { fontSize: 14, color: Color.LINK },
});
