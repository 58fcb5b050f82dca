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
  /** True if the picture is as wide as the page and has square corners. */
  fullWidth?: boolean;
  /**
   * The caller opens `url` when the guest presses the banner. Here the record only provides a name
   * for screen readers.
   */
  action?: { actionTitle?: string; url?: string };
}

export interface RenderBannerProps<Banner extends BannerRecord> {
  data?: Banner | null;
  onBannerPress?: (banner: Banner) => void;
  /**
   * True if a press opens nothing. Screen readers then call the banner an image. The banner still
   * calls `onBannerPress`.
   */
  isPicture?: boolean;
  /**
   * With "homepage200" the aspect ratio depends on `tag`. With any other value the height is fixed.
   */
  source?: string;
  tag?: string;
  /** The test ids end with this text. */
  testKey?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * A picture that can be pressed. It has its final size before it loads, so that the content below
 * does not move.
 */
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

/**
 * Returns the tag without "banner" at its start: "Whatsapp" for "bannerWhatsapp". Screen readers
 * use this text as the name.
 */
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
