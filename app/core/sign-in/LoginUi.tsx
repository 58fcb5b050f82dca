import { StyleSheet, View } from 'react-native';
import { lazyPart } from '../components/lazyPart';
import { LoadingSpinner } from '../components/LoadingSpinner';
import { type LoginUiProps } from './types';

const LoginForm = lazyPart(() => import('./LoginForm'), 'later');

/** Signs a guest in, or up, with a password sent to the phone. Whoever shows it watches the session. */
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
