import { FImage, FText, FTouchableOpacity, Glyph } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ImageConst } from '#/lib/images/imageConst';
import { BOOKING } from '#/lib/texts/literals/booking';
import { Color } from '#/lib/theme/color';
import { DP } from '#/lib/theme/dp';
import { NavigationService } from '../navigation/NavigationService';

export interface LoginHeaderProps {
  heading?: string;
  subHeading?: string;
  showBackButton?: boolean;
}

/**
 * The header above the sign-in form: the title of the screen, and what guests get for signing up.
 */
export function LoginHeader({ heading, subHeading, showBackButton }: LoginHeaderProps) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.header, { paddingTop: top + DP._16 }]}>
      <FImage source={ImageConst.loginBackground()} style={StyleSheet.absoluteFill} />
      <View style={styles.row}>
        {showBackButton && (
          <FTouchableOpacity
            accessibilityRole="button"
            accessibilityLabel="Go back"
            activeOpacity={0.5}
            hitSlop={DP._16}
            onPress={NavigationService.goBack}
          >
            <Glyph name="arrow-left" size={DP._24} color={Color.WHITE} />
          </FTouchableOpacity>
        )}
        <View style={styles.headings}>
          {!!heading && (
            <FText role="heading" aria-level={1} type="bold" style={styles.heading}>
              {heading}
            </FText>
          )}
          {!!subHeading && <FText style={styles.subHeading}>{subHeading}</FText>}
        </View>
      </View>
      <View style={styles.tip}>
        <View style={styles.bulb}>
          <Glyph name="lightbulb-on-outline" size={DP._16} color={Color.WHITE} />
        </View>
        <FText style={styles.tipText}>{BOOKING.LOGIN_TIP}</FText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    height: DP._200,
    justifyContent: 'space-between',
    marginBottom: DP._8,
    paddingHorizontal: DP._16,
    paddingBottom: DP._16,
    // The header has the same colour as its picture, because the picture may be missing.
    backgroundColor: Color.THEME_BLUE,
  },
  row: { flexDirection: 'row', gap: DP._16 },
  headings: { flex: 1, gap: DP._4 },
  heading: { fontSize: DP._20, color: Color.WHITE },
  subHeading: { fontSize: DP._12, color: Color.GREY_AF },
  tip: {
    flexDirection: 'row',
    alignSelf: 'flex-start',
    alignItems: 'center',
    gap: DP._8,
    padding: DP._4,
    paddingRight: DP._16,
    borderRadius: DP._20,
    backgroundColor: Color.BLACK_02,
  },
  bulb: { padding: DP._4, borderRadius: DP._20, backgroundColor: Color.THEME_GREEN },
  tipText: { flexShrink: 1, fontSize: DP._12, color: Color.YELLOW_F6 },
});
