import { StyleSheet, View } from 'react-native';
import { BOOKING } from '#/lib/texts/literals/booking';
import { Color } from '#/lib/theme/color';
import { DP } from '#/lib/theme/dp';
import { LoginHeader, type LoginHeaderProps } from './LoginHeader';
import { LoginUi } from './LoginUi';
import { type LoginUiProps } from './types';

interface LoginViewProps
  extends
    LoginHeaderProps,
    Pick<LoginUiProps, 'buttonLabel' | 'isReferralEnable' | 'setIsOtpView' | 'showToastError'> {
  showHeader?: boolean;
}

/** Replaces a screen's content until the guest has signed in. */
export function LoginView({
  heading,
  subHeading,
  showBackButton,
  showHeader = true,
  buttonLabel = BOOKING.LOGIN_BUTTON_LABEL,
  ...form
}: LoginViewProps) {
  return (
    <View style={styles.page}>
      {showHeader && <LoginHeader {...{ heading, subHeading, showBackButton }} />}
      <LoginUi
        {...form}
        buttonLabel={buttonLabel}
        labelStyle={styles.label}
        style={styles.form}
        paddingBottom={0}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Color.WHITE },
  form: { paddingTop: DP._16 },
  label: { backgroundColor: Color.WHITE },
});
