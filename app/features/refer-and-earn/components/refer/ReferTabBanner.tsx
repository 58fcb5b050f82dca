/*
 * Draws a banner with a picture behind up to three texts in its right half. Nothing is drawn
 * without data, and a text that is missing or empty leaves no gap.
 */
import { FImage, FText } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { Color, DP } from '#/core/constants';
import { type BannerData } from '../../types';

export function ReferTabBanner({ bannerData }: { bannerData?: BannerData }) {
  if (!bannerData) return null;
  const { image, title, subTitle, rewardTitle } = bannerData;
  // The `!!` turns an empty string into false, since React Native does not accept a bare string
  // inside a View.
  return (
    <View style={styles.banner}>
      <FImage source={{ uri: image }} style={StyleSheet.absoluteFill} />
      <View style={styles.texts}>
        {!!title && (
          <FText weight={700} numberOfLines={1} style={styles.text}>
            {title}
          </FText>
        )}
        {!!subTitle && (
          <FText numberOfLines={2} style={styles.text}>
            {subTitle}
          </FText>
        )}
        {!!rewardTitle && (
          <FText weight={700} numberOfLines={2} style={[styles.text, styles.reward]}>
            {rewardTitle}
          </FText>
        )}
      </View>
    </View>
  );
}

/**
 * The height is fixed and the texts are positioned absolutely, so long texts cannot stretch the
 * banner.
 */
const styles = StyleSheet.create({
  banner: { height: 138, backgroundColor: Color.THEME_BLUE },
  texts: {
    position: 'absolute',
    top: DP._27,
    left: '45%',
    right: DP._20,
    gap: DP._4,
  },
  // The shadow keeps the text readable on a bright picture.
  text: { color: Color.WHITE, textShadowColor: Color.BLACK, textShadowRadius: DP._6 },
  reward: { fontSize: DP._18 },
});
