import { FImage, FText, FTouchableOpacity } from '@tarvilo/ui-kit';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FBottomSheet, type SheetHandle } from '#/core/components';
import { Color, DP, ImageConst, Utils } from '#/core/constants';
import { type MembershipTiers } from '../types';
import { MembershipTierInfo } from './MembershipTierInfo';
import { TierBadge } from './TierBadge';

/** Index of the last of the four tiers. The line that connects the tiers ends there. */
const LAST = 3;

interface MembershipTierListProps {
  tierData: MembershipTiers;
  titleText: string;
  subTitleText: string;
}

/** The list of tiers. Pressing one opens a sheet with its benefits. */
export function MembershipTierList({ tierData, titleText, subTitleText }: MembershipTierListProps) {
  const sheet = useRef<SheetHandle>(null);
  const [openTier, setOpenTier] = useState('');
  return (
    <View style={styles.block}>
      <FText role="heading" weight={700} style={styles.title}>
        {titleText}
      </FText>
      <FText style={styles.subTitle}>{Utils.removeHtmlTags(subTitleText)}</FText>
      {Object.values(tierData).map(({ tierId, tierName, userTier }, index) => (
        <View key={tierId} style={styles.row}>
          <View style={styles.bullet} />
          {index !== LAST && <View style={styles.line} />}
          <FTouchableOpacity
            accessibilityRole="button"
            onPress={() => {
              setOpenTier(tierId);
              sheet.current?.present();
            }}
            style={styles.card}
          >
            <TierBadge tierName={tierName} width={DP._54} height={DP._50} />
            <FText style={styles.name}>{tierName}</FText>
            {userTier && (
              <FImage
                source={ImageConst.starIcon()}
                width={DP._86}
                height={DP._86}
                resizeMode="contain"
                accessibilityLabel="Your tier"
                style={styles.star}
              />
            )}
          </FTouchableOpacity>
        </View>
      ))}
      <FBottomSheet ref={sheet}>
        <MembershipTierInfo data={tierData[openTier]} />
      </FBottomSheet>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: DP._12, padding: DP._16 },
  title: { fontSize: DP._20 },
  subTitle: { fontSize: DP._14, color: Color.GREY_62 },
  row: { flexDirection: 'row', alignItems: 'center', gap: DP._16 },
  bullet: { width: 15, height: 15, borderRadius: DP._8, backgroundColor: Color.THEME_BLUE },
  line: {
    position: 'absolute',
    top: '50%',
    left: 7,
    width: 1,
    // Long enough to reach the dot of the next row.
    height: 85 + DP._12,
    backgroundColor: Color.THEME_BLUE,
  },
  card: {
    flex: 1,
    height: 85,
    flexDirection: 'row',
    alignItems: 'center',
    gap: DP._12,
    paddingLeft: DP._12,
    overflow: 'hidden',
    borderRadius: DP._8,
    backgroundColor: Color.WHITE,
    boxShadow: `0 1px 4px ${Color.GREY_97_SHADOW}`,
  },
  name: { flexGrow: 1, flexShrink: 1, fontSize: DP._16, letterSpacing: 2 },
  // The star shrinks first, to make room for a long name or large text.
  star: { flexShrink: 99 },
});
