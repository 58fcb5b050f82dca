import { Button, FImage, FText, SafeAreaHOC, StackHeader } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { Color, DP, ImageConst, Strings } from '#/core/constants';
import { NavigationService, SCREENS } from '#/core/navigation';
import { useRouteParams } from '#/core/navigation/useRouteParams';
import { type ScratchCardGuide } from './types';

declare module '#/core/navigation/routes' {
  interface RouteParams {
    [SCREENS.HOWTOGETSCRATCHCARD]: ScratchCardGuide;
  }
}

const texts = Strings.SCRATCH_CARD;

/** Explains how cards are earned and what they may contain. */
export default function GetScratchCard() {
  const { earnScratchCards, scratchCardTypes } = useRouteParams<'HowToGetScratchCard'>();
  return (
    <SafeAreaHOC>
      <StackHeader
        title={texts.EARN_SCRATCH_CARD.SCREEN_NAME}
        onBackClick={NavigationService.goBack}
      />
      <View style={styles.page}>
        <FImage
          source={ImageConst.confettiBackground()}
          resizeMode="cover"
          style={StyleSheet.absoluteFill}
        />
        <FText role="heading" weight={700} style={styles.title}>
          {earnScratchCards.title}
        </FText>
        <View style={styles.box}>
          {earnScratchCards.details.map((step, index) => (
            <View key={index} style={styles.row}>
              <View style={styles.dot} />
              <FText style={styles.text}>{step}</FText>
            </View>
          ))}
        </View>
        <FText role="heading" weight={700} style={[styles.title, styles.apart]}>
          {scratchCardTypes.title}
        </FText>
        {scratchCardTypes.details.map(({ image, content }, index) => (
          <View key={index} style={[styles.row, styles.reward]}>
            <FImage source={{ uri: image }} resizeMode="contain" width={DP._24} height={DP._24} />
            <FText style={styles.text}>{content}</FText>
          </View>
        ))}
        <Button
          style={styles.apart}
          onPress={() => NavigationService.navigate(SCREENS.REFER_AND_EARN)}
        >
          {texts.REFER_A_FRIEND}
        </Button>
      </View>
    </SafeAreaHOC>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, gap: DP._12, padding: DP._16, overflow: 'hidden', backgroundColor: Color.WHITE },
  title: { fontSize: DP._16 },
  box: { gap: DP._12, padding: DP._16, borderRadius: DP._8, backgroundColor: Color.GREY_F3 },
  row: { flexDirection: 'row', alignItems: 'center', gap: DP._12 },
  dot: { width: DP._8, height: DP._8, borderRadius: DP._4, backgroundColor: Color.THEME_BLUE },
  text: { flex: 1 },
  reward: {
    minHeight: DP._52,
    paddingHorizontal: DP._16,
    borderRadius: DP._8,
    backgroundColor: Color.GREY_F3,
  },
  // In addition to the gap of 12 between all rows.
  apart: { marginTop: DP._20 },
});
