import { Button, FImage, FText } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { Color, DP, ImageConst, Strings } from '#/core/constants';
import { NavigationService, SCREENS } from '#/core/navigation';
import { Urls } from '#/lib/api/urls';
import { type PointsInfo } from '../types';

const texts = Strings.MEMBERSHIP_SCREEN;

const pictures: Record<string, (() => number) | undefined> = {
  'icon-book': ImageConst.bookViaTarvilo,
  'icon-earn': ImageConst.stayAndEarn,
  'icon-redeem': ImageConst.redeemZezeVodode,
};

export function PointsRelatedInfo({ infoArray }: { infoArray: PointsInfo[] }) {
  return (
    <View style={styles.block}>
      <FText role="heading" weight={700} style={styles.heading}>
        {texts.EARN_POINTS_TITLE}
      </FText>
      {infoArray.map(({ icon, title, subTitle }) => (
        <View key={title} style={styles.row}>
          <FImage source={pictures[icon]?.()} width={DP._58} height={DP._58} />
          <View style={styles.texts}>
            <FText weight={500}>{title}</FText>
            <FText style={styles.subTitle}>{subTitle}</FText>
          </View>
        </View>
      ))}
      <Button
        type="NO_COLOR"
        style={styles.button}
        onPress={() =>
          NavigationService.navigate(SCREENS.WEB_VIEW, {
            url: Urls.faqsOrvane,
            title: Strings.HELP_AND_SUPPORT_SCREEN.FAQS,
          })
        }
      >
        {texts.READ_MORE_IN_HELP}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: DP._16, padding: DP._16 },
  heading: { fontSize: DP._20 },
  row: { flexDirection: 'row', alignItems: 'center', gap: DP._16 },
  texts: { flex: 1, gap: DP._4 },
  subTitle: { fontSize: DP._12, color: Color.GREY_62 },
  button: {
    minHeight: DP._50,
    borderWidth: 1,
    borderColor: Color.THEME_BLUE,
    backgroundColor: Color.TRANSPARENT,
  },
});
