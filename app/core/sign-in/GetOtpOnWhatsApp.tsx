import { logError } from '@tarvilo/base';
import { FImage, FText, FTouchableOpacity } from '@tarvilo/ui-kit';
import { useEffect, useState } from 'react';
import { Linking, StyleSheet } from 'react-native';
import { ImageConst } from '#/lib/images/imageConst';
import { LOGIN_SHEET } from '#/lib/texts/literals/loginSheet';
import { Color } from '#/lib/theme/color';
import { DP } from '#/lib/theme/dp';
import { openOutside } from '#/lib/utils/openOutside';

/** Shown only if the phone can open the link. */
export function GetOtpOnWhatsApp({ link }: { link: string }) {
  const canOpen = useCanOpen(link);
  if (!link || !canOpen) return null;

  return (
    <FTouchableOpacity
      accessibilityRole="link"
      activeOpacity={0.5}
      hitSlop={DP._10}
      onPress={() => openOutside(link)}
      style={styles.row}
    >
      <FImage source={ImageConst.whatsAppLogo()} width={DP._24} height={DP._24} />
      <FText type="medium" style={styles.text}>
        {LOGIN_SHEET.GET_OTP_ON_WHATSAPP}
      </FText>
    </FTouchableOpacity>
  );
}

function useCanOpen(link: string) {
  const [canOpen, setCanOpen] = useState(false);

  useEffect(() => {
    if (!link) return;
    Linking.canOpenURL(link).then(setCanOpen, (error) => {
      setCanOpen(false);
      logError('Could not check whether WhatsApp is installed', error);
    });
  }, [link]);

  return canOpen;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: DP._8 },
  text: { fontSize: DP._14, color: Color.LINK },
});
