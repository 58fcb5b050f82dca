/*
 * Draws a small pill whose colour, icon and text all follow from one flag, so the three cannot
 * disagree.
 */
import { FImage, FText } from '@tarvilo/ui-kit';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Color, DP, ImageConst, Strings } from '#/core/constants';

const texts = Strings.REFER_AND_EARN_SCREEN;

interface LevelHeaderProps {
  /**
   * Undefined counts as locked, so a caller whose data has not arrived gets the grey pill with the
   * lock.
   */
  isUnlocked?: boolean;
  /**
   * Comes last in the style array, so a caller can position the pill and can even override the
   * colour chosen by the flag.
   */
  style?: StyleProp<ViewStyle>;
}

/** The label that shows whether the level is unlocked. */
export function LevelHeader({ isUnlocked, style }: LevelHeaderProps) {
  return (
    <View
      style={[
        styles.pill,
        { backgroundColor: isUnlocked ? Color.GREEN_21 : Color.GREY_LIGHT },
        style,
      ]}
    >
      <FImage
        source={isUnlocked ? ImageConst.whiteTickIcon() : ImageConst.whiteLockIcon()}
        width={DP._13}
        height={DP._13}
      />
      <FText weight={700} style={styles.text}>
        {isUnlocked ? texts.LEVEL_UNLOCKED : texts.LEVEL_LOCKED}
      </FText>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DP._6,
    paddingHorizontal: DP._12,
    paddingVertical: DP._6,
    borderWidth: 1,
    borderRadius: DP._16,
    borderColor: Color.GREY_E8,
  },
  text: { fontSize: DP._12, color: Color.WHITE },
});
