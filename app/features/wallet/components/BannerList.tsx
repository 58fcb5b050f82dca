import { logError } from '@tarvilo/base';
import { FImage, FText, FTouchableOpacity } from '@tarvilo/ui-kit';
import { FlatList, Linking, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { WalletBannerClicked } from '#/core/analytics/profileEvents';
import { Color, DP, Strings } from '#/core/constants';
import { type WalletBanners } from '../types';

interface BannerListProps {
  banners: WalletBanners;
  style?: StyleProp<ViewStyle>;
}

/** Ways to earn more, among the transactions. */
export function BannerList({ banners, style }: BannerListProps) {
  return (
    <View style={[styles.band, style]}>
      <FText role="heading" weight={700} style={styles.heading}>
        {Strings.WALLET_SCREEN.EARN_MORE_TARV_CREDITS}
      </FText>
      <FlatList
        horizontal
        data={banners.list}
        keyExtractor={(_, index) => String(index)}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.pictures}
        renderItem={({ item: { image, url }, index }) => (
          <FTouchableOpacity
            accessibilityRole="link"
            accessibilityLabel={`Offer ${index + 1}`}
            onPress={() => {
              WalletBannerClicked({ action: 'Banner Clicked', category: 'User Wallet' });
              Linking.openURL(url).catch((error) => logError('An offer did not open', error));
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

const styles = StyleSheet.create({
  band: { gap: DP._12, paddingVertical: DP._16, backgroundColor: Color.GREY_F3 },
  heading: { paddingHorizontal: DP._16, fontSize: DP._16 },
  pictures: { gap: DP._16, paddingHorizontal: DP._16 },
  picture: { borderRadius: DP._8 },
});
