import { FText, FTouchableOpacity, Glyph } from '@tarvilo/ui-kit';
import { type PropsWithChildren, use, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { PAYMENT } from '#/lib/texts/literals/payment';
import { Color } from '#/lib/theme/color';
import { useAppSelector } from '#/state/store/hooks';
import { openTrips } from '../navigation/openTrips';
import { selectPaymentNotice, settleAllDoubts } from './doubts';

/**
 * Renders the screens, and above them a notice if an earlier payment or booking may have succeeded.
 */
export function PaymentNotice({ children }: PropsWithChildren) {
  const insets = use(SafeAreaInsetsContext);
  // Show no notice while a payment is running, because its result may come in a moment.
  const text = useAppSelector((state) =>
    state.appReducer.isPaying ? '' : selectPaymentNotice(state),
  );
  const isShown = text !== '';
  const below = useMemo(
    () => insets && { ...insets, top: isShown ? 0 : insets.top },
    [insets, isShown],
  );

  return (
    <>
      {isShown && (
        <View style={[styles.band, { borderTopWidth: insets?.top }]}>
          <Glyph name="alert-circle" size={20} color={Color.WINE_RED} />
          <View style={styles.words}>
            <FText role="alert" style={styles.text}>
              {text}
            </FText>
            <FTouchableOpacity accessibilityRole="link" hitSlop={12} onPress={openTrips}>
              <FText weight={700} style={styles.link}>
                {PAYMENT.CHECK_TRIPS}
              </FText>
            </FTouchableOpacity>
          </View>
          <FTouchableOpacity
            accessibilityRole="button"
            accessibilityLabel="Close notice"
            hitSlop={12}
            onPress={settleAllDoubts}
          >
            <Glyph name="close" size={20} color={Color.WINE_RED} />
          </FTouchableOpacity>
        </View>
      )}
      <View style={styles.screens}>
        <SafeAreaInsetsContext value={below}>{children}</SafeAreaInsetsContext>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
    // The colour behind the phone's status bar, which has white icons.
    borderColor: Color.TWILIGHT_BLUE,
    backgroundColor: Color.ROSE_BLUSH,
  },
  words: { flex: 1, alignItems: 'flex-start', gap: 8 },
  text: { fontSize: 14, lineHeight: 20, color: Color.WINE_RED },
  link: { fontSize: 14, color: Color.WINE_RED },
  screens: { flex: 1 },
});
