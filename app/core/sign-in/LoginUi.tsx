import { StyleSheet, View } from 'react-native';
import { lazyPart } from '../components/lazyPart';
import { LoadingSpinner } from '../components/LoadingSpinner';
import { type LoginUiProps } from './types';

const LoginForm = lazyPart(() => import('./LoginForm'), 'later');

/**
 * The form with which guests sign in or sign up, by a one-time password that is sent to their
 * phone. It has no callback for success: watch `selectIsLoggedIn`.
 */
export function LoginUi(props: LoginUiProps) {
  return <LoginForm {...props} placeholder={<Waiting />} />;
}

const Waiting = () => (
  <View style={styles.waiting}>
    <LoadingSpinner />
  </View>
);

const styles = StyleSheet.create({
  waiting: { minHeight: 160, alignItems: 'center', justifyContent: 'center' },
});
