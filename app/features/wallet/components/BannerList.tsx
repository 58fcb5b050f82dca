/*
 * Draws a heading and a sideways row of pictures, each of which is a link. A press is reported to
 * analytics and then goes to `follow`, which chooses between a page of the app and the browser.
 */
import { ConsumerComps, FImage, FText, FTouchableOpacity } from '@tarvilo/ui-kit';
import { FlatList, StyleSheet, View } from 'react-native';
import { WalletBannerClicked } from '#/core/analytics/profileEvents';
import { Color, DP, Strings, Utils } from '#/core/constants';
import { NavigationService } from '#/core/navigation';
import { isDeepLink } from '#/core/navigation/linkPatterns';
import { toAppLink } from '#/core/navigation/toAppLink';
import { type WalletBanners } from '../types';

/** Ways to earn more credits, shown between the transactions. */
export function BannerList({ banners }: { banners: WalletBanners }) {
  // The heading is drawn even for an empty list, so the callers check `banners.list.length` first.
  return (
    <View style={styles.band}>
      <FText role="heading" weight={700} style={styles.heading}>
        {Strings.WALLET_SCREEN.EARN_MORE_TARV_CREDITS}
      </FText>
      <FlatList
        horizontal
        data={banners.list}
        keyExtractor={(_, index) => String(index)}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.pictures}
        renderItem={({ item: { image, url } }) => (
          <FTouchableOpacity
            accessibilityRole="link"
            accessibilityLabel={ConsumerComps.pictureName('Offer', url)}
            onPress={() => {
              // Reported before the link is opened, because following it may take the guest out of
              // the app.
              WalletBannerClicked({ action: 'Banner Clicked', category: 'User Wallet' });
              follow(url);
            }}
          >
            <FImage
              source={{ uri: image }}
              width={DP._200}
              height={DP._120}
              style={styles.picture}
            />
          </FTouchableOpacity>
        )}
      />
    </View>
  );
}

/** Opens the link in the app if the app has a page for it, otherwise in the browser. */
function follow(address: string) {
  // The converted link is used only for the check; both branches receive the address as it came.
  if (isDeepLink(toAppLink(address))) NavigationService.navigateUsingDeeplink(address);
  else Utils.openOutside(address);
}

/**
 * The side padding is on the heading and on the scrolled content instead of the band, so pictures
 * can scroll up to the edges of the screen.
 */
const styles = StyleSheet.create({
  band: { gap: DP._12, paddingVertical: DP._16, backgroundColor: Color.GREY_F3 },
  heading: { paddingHorizontal: DP._16, fontSize: DP._16 },
  pictures: { gap: DP._16, paddingHorizontal: DP._16 },
  picture: { borderRadius: DP._8 },
});
