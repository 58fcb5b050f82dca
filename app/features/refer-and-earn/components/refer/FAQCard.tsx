/*
 * Shows a title and a sentence with a link in its middle, which opens the FAQ page in the web view
 * screen. The sentence consists of three texts in a row, and only the middle one reacts to a
 * press.
 */
import { FText, FTouchableOpacity } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { Color, DP, Strings } from '#/core/constants';
import { NavigationService, SCREENS } from '#/core/navigation';
import { Urls } from '#/lib/api/urls';
import { box } from './boxStyle';

const texts = Strings.REFER_AND_EARN_SCREEN;

export function FAQCard() {
  return (
    <View style={[box, styles.card]}>
      <FText weight={700}>{texts.FAQ_CARD_TITLE}</FText>
      <View style={styles.row}>
        <FText style={styles.text}>{texts.FAQ_CARD_PARTIAL_TEXT}</FText>
        <FTouchableOpacity
          accessibilityRole="link"
          hitSlop={12}
          onPress={() =>
            NavigationService.navigate(SCREENS.WEB_VIEW, {
              url: Urls.referAndEarnFAQ,
              title: texts.FAQ_CARD_LINK,
            })
          }
        >
          <FText style={[styles.text, styles.link]}>{texts.FAQ_CARD_LINK}</FText>
        </FTouchableOpacity>
        <FText style={styles.text}>{texts.FAQ_CARD_PARTIAL_TEXT_2}</FText>
      </View>
    </View>
  );
}

/**
 * A text that does not fit beside the previous one moves to the next line as a whole. The padding
 * of the link separates it from its neighbours.
 */
const styles = StyleSheet.create({
  card: { gap: DP._4 },
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  text: { fontSize: DP._12 },
  link: { paddingHorizontal: DP._4, color: Color.LINK },
});
