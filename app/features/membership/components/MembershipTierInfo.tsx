import { FText } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Color, DP, Strings } from '#/core/constants';
import { type MembershipTier } from '../types';
import { TierBadge } from './TierBadge';

/** The benefits of a tier, shown in a sheet. */
export function MembershipTierInfo({ data }: { data?: MembershipTier }) {
  const { bottom } = useSafeAreaInsets();
  if (!data) return null;
  return (
    <View style={[styles.sheet, { paddingBottom: bottom || DP._24 }]}>
      <View style={styles.head}>
        <FText role="heading" style={styles.name}>
          {data.tierName}
        </FText>
        <TierBadge tierName={data.tierName} width={DP._70} height={DP._64} />
      </View>
      <View style={styles.separator} />
      <FText weight={500}>{Strings.MEMBERSHIP_SCREEN.WHAT_YOU_WILL_GET}</FText>
      <View style={styles.benefits}>
        {data.tierBenefits.map((benefit) => (
          <FText key={benefit} style={styles.benefit}>
            {benefit}
          </FText>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: DP._12, paddingHorizontal: DP._16 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  name: { fontSize: DP._24, letterSpacing: 2 },
  separator: { height: 1, backgroundColor: Color.GREY_9 },
  benefits: { height: DP._300, gap: DP._12, overflow: 'hidden' },
  benefit: { fontSize: DP._14, color: Color.GREY_62 },
});
