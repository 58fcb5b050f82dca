/*
 * Draws a strip and the bottom sheet that it opens, both from the same data. The title appears on
 * the strip and again as the heading of the sheet, where each entry of `details` becomes a
 * paragraph of its own. The sheet is opened through a ref, so no state is needed.
 */
import { FImage, FText, FTouchableOpacity, Glyph } from '@tarvilo/ui-kit';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FBottomSheet, type SheetHandle } from '#/core/components';
import { Color, DP, ImageConst } from '#/core/constants';
import { type CreditsInfo } from '../../types';

/** A strip that opens an explanation of the credits. */
export function TarvCreditsInfo({ data }: { data?: CreditsInfo }) {
  // Used as bottom padding, so that the last paragraph stays clear of the system area at the lower
  // edge of the screen.
  const { bottom } = useSafeAreaInsets();
  const sheet = useRef<SheetHandle>(null);
  // Must stay below the hooks: data may arrive after the first render, and React needs the same
  // hooks on each render.
  if (!data) return null;
  return (
    <>
      <FTouchableOpacity
        accessibilityRole="button"
        onPress={() => sheet.current?.present()}
        style={styles.strip}
      >
        <View style={styles.bar} />
        <FText style={styles.stripText}>{data.title}</FText>
        <Glyph name="chevron-right" size={DP._24} color={Color.GREY_75} />
      </FTouchableOpacity>
      <FBottomSheet ref={sheet}>
        <View style={[styles.sheet, { paddingBottom: bottom }]}>
          <FImage source={ImageConst.translucentTarvCredits()} style={styles.picture} />
          <FText role="heading" weight={700} style={styles.text}>
            {data.title}
          </FText>
          {data.details.map((line, index) => (
            <FText key={index} style={styles.text}>
              {line}
            </FText>
          ))}
        </View>
      </FBottomSheet>
    </>
  );
}

/**
 * `picture` extends past the right edge of the sheet, where `overflow` cuts it off. It comes first
 * in the sheet, so the texts lie over it.
 */
const styles = StyleSheet.create({
  strip: {
    minHeight: DP._44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: DP._12,
    paddingRight: DP._8,
    backgroundColor: Color.WHITE,
  },
  bar: { width: DP._5, height: '100%', backgroundColor: Color.LINK },
  stripText: { flex: 1, fontSize: DP._12 },
  sheet: { minHeight: DP._150, gap: DP._12, paddingHorizontal: DP._16, overflow: 'hidden' },
  picture: { position: 'absolute', top: 0, right: -DP._30, width: DP._130, height: DP._130 },
  text: { fontSize: DP._14 },
});
