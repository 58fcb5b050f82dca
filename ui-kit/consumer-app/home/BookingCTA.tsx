/*
 * Draws the face of a booking button in one of two styles. The primary style is a filled pill with
 * an arrow, whatever the type of the button is. The other style looks like a link, and there the
 * type selects a rupee sign, an icon or nothing in front of the label. Both styles share one label
 * function, which is exported so that other code can get exactly the text that is shown.
 */
import { StyleSheet, View } from 'react-native';
import { CTA_TYPES } from '../../enums/published';
import { Strings } from '../../strings/consumer';
import { FText } from '../../text/FText';
import { Color } from '../../theme/color';
import { wordsOf } from '../../utils';
import { ConsumerUtils } from '../../utils/consumerUtils';
import { Glyph } from '../Glyph';
import { type GlyphName } from '../glyphs';

interface BookingCTAProps {
  ctaText?: string;
  ctaType: string;
  isPrimaryCTA: boolean;
}

/** Draws a button on a booking. The tile around the button handles the press. */
export function BookingCTA({ ctaText, ctaType, isPrimaryCTA }: BookingCTAProps) {
  const label = getCtaLabel(ctaText);
  if (isPrimaryCTA) {
    return (
      <View style={[styles.face, styles.primary]}>
        <FText weight={600} style={[styles.label, styles.primaryLabel]}>
          {label}
        </FText>
        <Glyph
          name="arrow-right-thin"
          size={14}
          color={Color.DARK_BLUE_GREY}
          style={styles.arrow}
        />
      </View>
    );
  }
  // `undefined` for a type without an icon. The button then shows its label alone, so an unknown
  // type does no harm.
  const glyph = glyphs[ctaType];
  return (
    <View style={styles.face}>
      {payments.includes(ctaType) ? (
        <FText style={[styles.link, styles.icon]}>{Strings.rupee}</FText>
      ) : null}
      {glyph ? <Glyph name={glyph} size={14} color={Color.LINK} style={styles.icon} /> : null}
      <FText style={[styles.label, styles.link]}>{label}</FText>
    </View>
  );
}

/** Returns the label with commas in its amount: "Pay 12,500". */
export const getCtaLabel = (ctaText: unknown): string =>
  ConsumerUtils.convertPriceToLocaleString(wordsOf(ctaText));

/**
 * The wide type `string[]` lets `includes` accept `ctaType`, which can be any string.
 */
const payments: string[] = [CTA_TYPES.FULL_PAYMENT, CTA_TYPES.PART_PAYMENT];

/**
 * `Partial` makes the result of a lookup possibly `undefined`, so the compiler demands a check
 * before the name reaches `Glyph`. A payment type needs no entry, because its rupee sign is drawn
 * as text.
 */
const glyphs: Partial<Record<string, GlyphName>> = {
  [CTA_TYPES.SEND_INVOICE]: 'email',
  [CTA_TYPES.MAP_LINK]: 'navigation-variant',
};

const styles = StyleSheet.create({
  face: { flexDirection: 'row', alignItems: 'center', minHeight: 32 },
  primary: {
    paddingLeft: 15,
    paddingRight: 10,
    borderRadius: 24,
    backgroundColor: Color.LIGHT_GOLD,
  },
  label: { flexShrink: 1, fontSize: 14 },
  primaryLabel: { color: Color.BLUE_PAUA },
  arrow: { marginLeft: 5 },
  link: { fontSize: 14, letterSpacing: 0, color: Color.LINK },
  icon: { marginRight: 5 },
});
