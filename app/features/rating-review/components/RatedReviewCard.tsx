import { Util } from '@tarvilo/base';
import { Button, ConsumerComps, FText } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { DP, Strings } from '#/core/constants';
import { NavigationService, SCREENS } from '#/core/navigation';
import { useOwnRoute } from '#/core/navigation/useOwnRoute';
import { selectUserData } from '#/state/profile/selectors';
import { useAppSelector } from '#/state/store/hooks';
import { selectSavedReview } from '../selectors';
import { ThankYouMark } from './ThankYouMark';

/** Thanks the guest for a review, and offers what they can do next. */
export function RatedReviewCard() {
  const { close } = useOwnRoute();
  const { rateUsBanner } = useAppSelector(selectUserData);
  const { title, subTitle, imageUrl } = useAppSelector(selectSavedReview);
  const rateApp = () =>
    Util.openAppReviewsOnStore(Strings.AppStoreReviewUrl, Strings.PlayStoreReviewUrl);

  return (
    <View style={styles.card}>
      <ThankYouMark />
      {!!title && (
        <FText role="heading" type="bold" style={styles.title}>
          {title}
        </FText>
      )}
      {!!subTitle && <FText style={styles.subTitle}>{subTitle}</FText>}
      {!!rateUsBanner && (
        <ConsumerComps.RenderBanner
          data={{ img: rateUsBanner, action: { actionTitle: 'Rate the app' } }}
          onBannerPress={rateApp}
        />
      )}
      {!!imageUrl && (
        <ConsumerComps.RenderBanner
          data={{ img: imageUrl, action: { actionTitle: 'Refer and earn' } }}
          onBannerPress={() => NavigationService.navigate(SCREENS.REFER_AND_EARN)}
        />
      )}
      <Button textFont="medium" onPress={close} style={styles.button}>
        {Strings.RATING_REVIEW_SCREEN.BOOK_STAY}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { alignSelf: 'stretch', gap: DP._16 },
  title: { paddingHorizontal: DP._16, fontSize: DP._16, textAlign: 'center' },
  subTitle: { paddingHorizontal: DP._16, fontSize: DP._14, textAlign: 'center' },
  button: { marginHorizontal: DP._16 },
});
