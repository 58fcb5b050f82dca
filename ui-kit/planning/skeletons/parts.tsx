/*
 * Holds the pieces that the loading pages for flights and hotels share: the header, a pale block,
 * the outline of the preference button and the card frame. The pages place them among their own
 * blocks, so a change of size or colour here moves both pages.
 */
import { StyleSheet, View } from 'react-native';
import { FTouchableOpacity } from '../../button/FTouchableOpacity';
import { type PressHandler } from '../../button/types';
import { CardText } from '../../corporate/CardText';
import { Skeleton, SkeletonBlock } from '../../corporate/Skeleton';
import { ChevronLeft } from '../../icons/arrows';
import { Strings } from '../../strings/corporate';
import { Color } from '../../theme/color';
import { shadowObj } from '../../utils/layout';

interface HeaderProps {
  /**
   * Passed on unchanged to the touchable, which stays outside the placeholder blocks and shows a
   * real icon.
   */
  onBackClick?: PressHandler;
  /** Space below the header. */
  space: number;
}

/**
 * Placeholder for the header of a page whose options are loading. The back button already works.
 */
export const Header = ({ onBackClick, space }: HeaderProps) => (
  <Skeleton style={{ marginBottom: space }}>
    <View style={styles.band}>
      <FTouchableOpacity
        accessibilityRole="button"
        accessibilityLabel="Go back"
        hitSlop={16}
        onPress={onBackClick}
      >
        <ChevronLeft stroke={Color.WHITE} />
      </FTouchableOpacity>
      <LightBlock width={124} height={20} />
    </View>
    <View style={styles.lines}>
      <LightBlock width={178} height={16} />
      <LightBlock width="90%" height={12} />
    </View>
  </Skeleton>
);

/**
 * The props are spread after `color`, so a caller can replace the pale colour. The type is taken
 * from `SkeletonBlock`, so both accept the same props.
 */
export const LightBlock = (props: Parameters<typeof SkeletonBlock>[0]) => (
  <SkeletonBlock color={Color.VERY_LIGHT_PINK} {...props} />
);

/**
 * Shows the real label but has no press handler, so a tap on it sets nothing.
 */
export const PreferenceOutline = () => (
  <View style={styles.outline}>
    <CardText type="medium" color={Color.DARK_SLATE_BLUE} style={styles.label}>
      {Strings.tapToSetPreference()}
    </CardText>
  </View>
);

/**
 * Exported apart from `styles`, because the cards in the other files use it. They add padding
 * themselves where they need it.
 */
export const { frame } = StyleSheet.create({
  frame: {
    marginHorizontal: 8,
    marginBottom: 8,
    borderWidth: 0.5,
    borderRadius: 4,
    borderColor: Color.LIGHT_PERIWINKLE,
    backgroundColor: Color.WHITE,
    ...shadowObj,
  },
});

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 16,
    backgroundColor: Color.TWILIGHT_BLUE,
  },
  lines: { gap: 6, paddingTop: 16, paddingHorizontal: 16 },
  outline: {
    marginTop: 16,
    paddingVertical: 10,
    borderWidth: 1,
    borderRadius: 18,
    borderColor: Color.DARK_SLATE_BLUE,
  },
  label: { lineHeight: 16, textAlign: 'center' },
});
