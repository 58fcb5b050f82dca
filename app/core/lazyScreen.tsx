import { useNetInfo } from '@react-native-community/netinfo';
import { NavigationContext } from '@react-navigation/native';
import { ConsumerComps, FText, SafeAreaHOC } from '@tarvilo/ui-kit';
import { type ComponentType, Suspense, use } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { ERROR_MESSAGE } from '#/lib/texts/errorMessages';
import { DP } from '#/lib/theme/dp';
import { type Ahead, lazyPart } from './components/lazyPart';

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
  const navigation = use(NavigationContext);
  const isOffline = isConnected === false;
  // The tabs have their bar.
  const isAboveTabs = navigation?.getState().type === 'stack' && navigation.canGoBack();
  return (
    <SafeAreaHOC>
      {isOffline && isAboveTabs && <ConsumerComps.StackHeader onBackClick={navigation.goBack} />}
      <View style={styles.waiting}>
        <ActivityIndicator />
        {isOffline && <FText role="status">{ERROR_MESSAGE.NO_INTERNET}</FText>}
      </View>
    </SafeAreaHOC>
  );
}

const styles = StyleSheet.create({
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: DP._16 },
});
