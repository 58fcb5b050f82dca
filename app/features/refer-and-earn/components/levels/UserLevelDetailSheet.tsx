/*
 * Draws a bottom sheet with three possible contents, chosen from the store: an error, a
 * placeholder, or the rewards and upgrades of a level. The parent holds the ref and opens the
 * sheet, while the details arrive separately through the levelDetails part of the slice. The sheet
 * can therefore be open before its data is there.
 */
import { Block, FImage, FText, Utils } from '@tarvilo/ui-kit';
import { type Ref } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CustomError, FBottomSheet, LoadingBand, type SheetHandle } from '#/core/components';
import { Color, DP, ImageConst } from '#/core/constants';
import { selectPageErrors } from '#/state/app/selectors';
import { useAppSelector } from '#/state/store/hooks';
import { LEVEL_SHEET } from '../../constants';
import { type ReferralLevelDetails } from '../../types';
import { LevelHeader } from './LevelHeader';

/**
 * Shared by the error, the placeholder and the details, so the sheet does not change size when one
 * replaces another. A match_height of 800 gives 520. It is calculated once, when the module loads.
 */
const height = DP.match_height * 0.65;

/** The rewards of the level that the guest has pressed. */
export function UserLevelDetailSheet({ ref }: { ref: Ref<SheetHandle> }) {
  const { data, isLoading } = useAppSelector(
    ({ referAndEarnReducer }) => referAndEarnReducer.levelDetails,
  );
  // Page errors are looked up by key, so an error stored under another key does not appear here.
  const error = useAppSelector(selectPageErrors)[LEVEL_SHEET];

  // The error is tested first, so one that is still in the store hides both the placeholder and
  // any data. The sheet itself is rendered in all three cases, which keeps the parent's ref
  // attached.
  function drawContent() {
    if (error) {
      return (
        <View style={{ height }}>
          <CustomError error={error} />
        </View>
      );
    }
    // Spreading data that is null or undefined adds no props, so the details would be drawn
    // without any sections.
    return isLoading ? <LevelDetailLoadingState /> : <LevelDetails {...data} />;
  }

  return <FBottomSheet ref={ref}>{drawContent()}</FBottomSheet>;
}

/**
 * A section appears with its title only if it has at least one entry; a missing section and an
 * empty list are treated alike. The double negation turns a length of 0 into false, since React
 * Native would otherwise try to draw the 0 outside a text element.
 */
function LevelDetails({ name, isUnlocked, reward, upgrade }: ReferralLevelDetails) {
  // The bottom padding lies within the fixed height, so a larger inset shortens the scrolling list
  // and not the sheet.
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={{ height, paddingBottom: bottom || DP._24 }}>
      <View style={styles.head}>
        <FImage source={ImageConst.confetti()} resizeMode="cover" style={StyleSheet.absoluteFill} />
        <FText role="heading" weight={700} style={styles.name}>
          {name}
        </FText>
        <LevelHeader isUnlocked={isUnlocked} />
      </View>
      <ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
      >
        {!!reward?.details.length && (
          <>
            <FText weight={500}>{reward.title}</FText>
            {reward.details.map(({ image, title }, index) => (
              <View key={index} style={styles.reward}>
                <FImage source={{ uri: image }} width={DP._45} height={DP._45} />
                <FText weight={700} style={styles.text}>
                  {title}
                </FText>
              </View>
            ))}
          </>
        )}
        {!!upgrade?.details.length && (
          <>
            <FText weight={500}>{upgrade.title}</FText>
            {upgrade.details.map(({ title }, index) => (
              <View key={index} style={styles.line}>
                <View style={styles.dot} />
                <FText style={styles.text}>{title}</FText>
              </View>
            ))}
          </>
        )}
      </ScrollView>
    </View>
  );
}

/**
 * Imitates three rewards and two upgrades. It reuses the head, list and reward styles of the
 * loaded content, so a change to those moves the placeholder along with it.
 */
function LevelDetailLoadingState() {
  return (
    <LoadingBand style={{ height }}>
      <View style={styles.head}>
        <Block height={DP._20} style={styles.text} />
      </View>
      <View style={styles.list}>
        {[0, 1, 2].map((row) => (
          <View key={row} style={styles.reward}>
            <Block width={DP._45} height={DP._45} />
            <Block height={DP._20} style={styles.text} />
          </View>
        ))}
        <Block height={DP._15} />
        {[0, 1].map((item) => (
          <View key={item} style={styles.bars}>
            <Block width={DP._200} height={DP._15} />
            <Block width={DP._150} height={DP._15} />
          </View>
        ))}
      </View>
    </LoadingBand>
  );
}

/**
 * The head has a minimum height because the placeholder's single bar is lower than the real name
 * and pill, and the list below would otherwise shift.
 */
const styles = StyleSheet.create({
  head: {
    minHeight: DP._72,
    flexDirection: 'row',
    alignItems: 'center',
    gap: DP._12,
    paddingHorizontal: DP._16,
    borderBottomWidth: 1,
    borderBottomColor: Color.GREY_E8,
  },
  name: { flex: 1, fontSize: DP._18 },
  list: { gap: DP._12, padding: DP._16 },
  reward: {
    minHeight: 82,
    flexDirection: 'row',
    alignItems: 'center',
    gap: DP._16,
    paddingHorizontal: DP._16,
    borderWidth: 1,
    borderRadius: DP._8,
    borderColor: Color.GREY_E8,
    backgroundColor: Color.WHITE,
    ...Utils.shadowObj,
  },
  text: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: DP._12 },
  dot: { width: DP._12, height: DP._12, borderRadius: DP._6, backgroundColor: Color.THEME_BLUE },
  bars: { gap: DP._8 },
});
