import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { FTouchableOpacity } from '../../button/FTouchableOpacity';
import { AppSourceAndTag } from '../../enums/published';
import { FImage } from '../../images/FImage';
import { Strings } from '../../strings/consumer';
import { Color } from '../../theme/color';
import { tID, wordsOf } from '../../utils';
import { pictureName } from './pictureName';

export interface BannerRecord {
  /** URL of the picture. */
  img: string;
  /** True for a picture from edge to edge, with square corners. */
  fullWidth?: boolean;
  /** Target of the banner. The caller opens it; here it only provides the banner's name. */
  action?: { actionTitle?: string; url?: string };
}

export interface RenderBannerProps<Banner extends BannerRecord> {
  data?: Banner | null;
  onBannerPress?: (banner: Banner) => void;
  /** True if a press opens nothing. `onBannerPress` is called all the same. */
  isPicture?: boolean;
  /** With "homepage200" the proportions depend on the tag. Otherwise the height is fixed. */
  source?: string;
  tag?: string;
  /** End of the test ids. */
  testKey?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A picture that can be pressed. It has its final size from the start, so nothing moves. */
export function RenderBanner<Banner extends BannerRecord>({
  data,
  onBannerPress,
  isPicture = false,
  source,
  tag,
  testKey = '',
  containerStyle,
}: RenderBannerProps<Banner>) {
  if (!data) return null;
  const { img, fullWidth, action } = data;
  const isOnHome = source === AppSourceAndTag.HOME_PAGE_200;

  return (
    <FTouchableOpacity
      testID={tID(`button-banner-home${testKey}`)}
      accessibilityRole={isPicture ? 'image' : 'button'}
      focusable={!isPicture}
      accessibilityLabel={
        wordsOf(action?.actionTitle) || pictureName('Banner', action?.url || describe(tag))
      }
      onPress={() => onBannerPress?.(data)}
      style={[styles.frame, containerStyle, !fullWidth && styles.inset]}
    >
      <FImage
        source={{ uri: wordsOf(img) }}
        resizeMode={isOnHome ? 'contain' : 'cover'}
        testID={isOnHome ? tID(`image-banner-home${testKey}`) : undefined}
        style={
          isOnHome
            ? [styles.picture, { aspectRatio: ratioOf(tag) }, !fullWidth && styles.rounded]
            : [styles.band, styles.rounded]
        }
      />
    </FTouchableOpacity>
  );
}

/** Returns the end of a tag, which names the banner: "Whatsapp" for "bannerWhatsapp". */
const describe = (tag?: string) => wordsOf(tag).replace(/^banner/i, '');

function ratioOf(tag?: string): number {
  const { BANNER_SIGN_UP, BANNER_WHATSAPP, DEFAULT } = Strings.ASPECT_RATIO;
  const ratios: Partial<Record<string, number>> = {
    [AppSourceAndTag.BANNER_SIGN_UP]: BANNER_SIGN_UP,
    [AppSourceAndTag.BANNER_WHATSAPP]: BANNER_WHATSAPP,
  };
  return ratios[wordsOf(tag).toLowerCase()] ?? DEFAULT;
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  inset: { marginHorizontal: 16, borderRadius: 12 },
  picture: { width: '100%', backgroundColor: Color.WHITE },
  band: { width: '100%', height: 112 },
  rounded: { borderRadius: 12 },
});
