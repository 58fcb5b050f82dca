import { Block, FImage, FText, FTouchableOpacity, Glyph } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { EarnScratchCardClicked } from '#/core/analytics/profileEvents';
import { LoadingBand } from '#/core/components';
import { Color, DP, ImageConst, Strings } from '#/core/constants';
import { NavigationService, SCREENS } from '#/core/navigation';
import { type ScratchCardGuide } from '../types';

const texts = Strings.SCRATCH_CARD;

export function GiftBoxHeader() {
  return (
    <View style={styles.header}>
      <FImage source={ImageConst.headerGiftIcon()} width={116} height={116} />
      <FText weight={700} style={styles.title}>
        {texts.GIFT_HEADER_TEXT}
      </FText>
    </View>
  );
}

export function NoScratchCard() {
  const side = DP.match_width / 1.56;
  return (
    <View style={styles.empty}>
      <FImage
        source={ImageConst.noScartchCardIcon()}
        resizeMode="contain"
        width={side}
        height={side}
      />
      <FText role="status" style={styles.title}>
        {texts.EMPTY_SCRATCH_CARD}
      </FText>
    </View>
  );
}

/** Opens the page that explains how cards are earned. */
export function GiftBoxFooter({ guide }: { guide: ScratchCardGuide }) {
  return (
    <FTouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.6}
      style={styles.footer}
      onPress={() => {
        EarnScratchCardClicked({ category: 'ScratchCard', action: 'Scratch Card Banner Clicked' });
        NavigationService.navigate(SCREENS.HOWTOGETSCRATCHCARD, guide);
      }}
    >
      <FImage source={ImageConst.giftIconFooter()} width={DP._45} height={DP._45} />
      <View style={styles.footerTexts}>
        <FText weight={700}>{texts.GIFT_FOOTER_HEADING}</FText>
        <FText style={styles.small}>{texts.GIFT_FOOTER_SUBHEADING}</FText>
      </View>
      <Glyph name="chevron-right" size={DP._24} color={Color.GREY_75} />
    </FTouchableOpacity>
  );
}

export function LoadingState() {
  return (
    <LoadingBand style={styles.loading}>
      {[0, 1].map((tile) => (
        <View key={tile} style={styles.loadingTile}>
          <Block width={DP._70} height={DP._70} radius={DP._8} color={Color.GREY_EE} />
          <Block width={DP.match_width / 3.5} height={DP._20} color={Color.GREY_EE} />
        </View>
      ))}
    </LoadingBand>
  );
}

const loadingSide = DP.match_width / 2.14;

const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: DP._12, paddingVertical: DP._16 },
  title: { fontSize: DP._16, textAlign: 'center' },
  empty: { alignItems: 'center', gap: DP._16, paddingVertical: DP._32 },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DP._16,
    padding: DP._16,
    backgroundColor: Color.WHITE,
  },
  footerTexts: { flex: 1, gap: DP._4 },
  small: { fontSize: DP._12, color: Color.GREY_75 },
  loading: { flexDirection: 'row', justifyContent: 'space-evenly', paddingVertical: DP._8 },
  loadingTile: {
    width: loadingSide,
    height: loadingSide,
    alignItems: 'center',
    justifyContent: 'center',
    gap: DP._16,
    borderRadius: DP._12,
    backgroundColor: Color.WHITE,
  },
});
