import { FText, FTouchableOpacity, Glyph } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { PdpCallIconClicked } from '#/core/analytics/bookingEvents';
import { Color, DP, Utils } from '#/core/constants';
import { selectHelplineNumber } from '#/state/home/selectors';
import { CONSTANTS } from '#/state/property/constants';
import { selectPropertyId } from '#/state/property/selectors';
import { useAppSelector } from '#/state/store/hooks';
import { section } from './section';

/** Offers the chain's helpline at the end of the page. */
export function CallToActionButton() {
  const helpline = useAppSelector(selectHelplineNumber);
  const propertyId = useAppSelector(selectPropertyId);
  if (!helpline) return null;

  function call(number: string) {
    PdpCallIconClicked({ action: 'Call Icon Clicked', PID: propertyId });
    void Utils.openDialScreen(number);
  }

  return (
    <FTouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.7}
      onPress={() => call(helpline)}
      style={[section.card, section.row, styles.card]}
    >
      <View style={styles.texts}>
        <FText weight={700}>{CONSTANTS.STILL_UNDECIDED}</FText>
        <FText style={styles.text}>{CONSTANTS.CALL_US_EXPERT_WILL_ASSIST_YOU}</FText>
      </View>
      <View style={styles.badge}>
        <Glyph name="phone" size={22} color={Color.WHITE} />
      </View>
    </FTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: { gap: DP._16 },
  texts: { flexShrink: 1, gap: DP._4 },
  text: { fontSize: DP._13, color: Color.GREY_7C },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: DP._44,
    height: DP._44,
    borderRadius: DP._22,
    backgroundColor: Color.THEME_BLUE,
  },
});
