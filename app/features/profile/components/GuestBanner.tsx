import { Button, FText } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { DP, Strings } from '#/core/constants';
import { banner } from './bannerStyle';
import { Benefits } from './Benefits';

interface GuestBannerProps {
  onLoginPress: () => void;
  membershipBenefits?: string[];
}

/** Invites the guest to sign in. */
export function GuestBanner({ onLoginPress, membershipBenefits }: GuestBannerProps) {
  return (
    <View style={[banner, styles.banner]}>
      <View style={styles.texts}>
        <FText weight={700} style={styles.title}>
          {Strings.GUEST_BANNER.NEW_USER}
        </FText>
        {membershipBenefits && (
          <>
            <FText style={styles.small}>{Strings.GUEST_BANNER.MEMBERS_ENJOY}</FText>
            <Benefits benefits={membershipBenefits} />
          </>
        )}
      </View>
      <Button onPress={onLoginPress} textStyle={styles.label} style={styles.button}>
        {Strings.PROFILE_SCREEN.LOGIN_SHEET_TITLE}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { flexDirection: 'row', gap: DP._8 },
  texts: { flex: 1, gap: DP._6 },
  title: { fontSize: DP._16 },
  small: { fontSize: DP._12 },
  button: { alignSelf: 'flex-end', paddingHorizontal: DP._16 },
  label: { fontSize: DP._12 },
});
