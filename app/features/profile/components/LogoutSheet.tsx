import { Button, FText, Separator } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LogOutConfirmation, StaySignedIn } from '#/core/analytics/profileEvents';
import { Color, DP, Strings } from '#/core/constants';
import { selectUserData } from '#/state/profile/selectors';
import { logoutUser } from '#/state/profile/slice';
import { useAppDispatch, useAppSelector } from '#/state/store/hooks';
import { Benefits } from './Benefits';

const texts = Strings.LOGOUT_SHEET;

/**
 * The sheet stays open until the server has signed the guest out. Then the profile disappears, and
 * the sheet disappears with it.
 */
export function LogoutSheet({ close }: { close: () => void }) {
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  const { membershipBenefits } = useAppSelector(selectUserData);
  const category = 'Profile';
  return (
    <View style={[styles.sheet, { paddingBottom: bottom || DP._24 }]}>
      <FText role="heading" weight={700} style={styles.title}>
        {texts.TITLE_TEXT}
      </FText>
      <FText weight={700}>{texts.SUB_TEXT}</FText>
      <Benefits benefits={membershipBenefits} />
      <Separator />
      <View style={styles.buttons}>
        <Button
          type="NO_COLOR"
          style={[styles.button, styles.outlined]}
          onPress={() => {
            dispatch(logoutUser());
            LogOutConfirmation({ category, action: 'Confirm Logout CTA Clicked' });
          }}
        >
          {texts.LOGOUT}
        </Button>
        <Button
          style={styles.button}
          onPress={() => {
            StaySignedIn({ category, action: 'Stay Signed In CTA Clicked' });
            close();
          }}
        >
          {texts.STAY_SIGNED_IN}
        </Button>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: DP._12, paddingHorizontal: DP._16 },
  title: { fontSize: DP._16 },
  buttons: { flexDirection: 'row', gap: DP._12 },
  button: { flex: 1 },
  outlined: { borderWidth: 1, borderColor: Color.THEME_BLUE, backgroundColor: Color.TRANSPARENT },
});
