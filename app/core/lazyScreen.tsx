import { useNetInfo } from '@react-native-community/netinfo';
import { FText } from '@tarvilo/ui-kit';
import { type ComponentType, Suspense } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { type Ahead, lazyPart } from './components/lazyPart';
import { ERROR_MESSAGE } from '#/lib/texts/errorMessages';
import { DP } from '#/lib/theme/dp';

type Screen = ComponentType<object>;

/**
 * A screen that is fetched when it is first opened, so that starting the app loads only the first.
 * Those to which most guests go from there can be fetched ahead.
 */
export function lazyScreen(load: () => Promise<{ default: Screen }>, ahead?: Ahead) {
  const Loaded = lazyPart(load, ahead);

  function LazyScreen(props: object) {
    return (
      <Suspense fallback={<Waiting />}>
        <Loaded {...props} />
      </Suspense>
    );
  }
  return Object.assign(LazyScreen, { fetch: Loaded.fetch });
}

function Waiting() {
  const { isConnected } = useNetInfo();
  return (
    <View style={styles.waiting}>
      <ActivityIndicator />
      {isConnected === false && <FText role="status">{ERROR_MESSAGE.NO_INTERNET}</FText>}
    </View>
  );
}

const styles = StyleSheet.create({
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: DP._16 },
});
