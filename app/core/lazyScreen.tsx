import { useNetInfo } from '@react-native-community/netinfo';
import { NavigationContext } from '@react-navigation/native';
import { ConsumerComps, FText, SafeAreaHOC } from '@tarvilo/ui-kit';
import { type ComponentType, type PropsWithChildren, use } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { ERROR_MESSAGE } from '#/lib/texts/errorMessages';
import { DP } from '#/lib/theme/dp';
import { type Ahead, lazyPart } from './components/lazyPart';
import { MissingPart } from './components/MissingPart';

type Screen = ComponentType<object>;

/**
 * A screen whose code is loaded when it first opens, so that the app starts with the first screen's
 * code only. With `ahead`, the code is loaded earlier: for screens that most guests open.
 */
export function lazyScreen(load: () => Promise<{ default: Screen }>, ahead?: Ahead) {
  const Loaded = lazyPart(load, ahead, MissingScreen);
  const LazyScreen = (props: object) => <Loaded {...props} placeholder={<Waiting />} />;
  return Object.assign(LazyScreen, { fetch: Loaded.fetch });
}

function Waiting() {
  const isOffline = useNetInfo().isConnected === false;
  return (
    <EmptyScreen hasWayBack={isOffline}>
      <ActivityIndicator />
      {isOffline && <FText role="status">{ERROR_MESSAGE.NO_INTERNET}</FText>}
    </EmptyScreen>
  );
}

const MissingScreen = () => (
  <EmptyScreen hasWayBack>
    <MissingPart />
  </EmptyScreen>
);

function EmptyScreen({ hasWayBack, children }: PropsWithChildren<{ hasWayBack: boolean }>) {
  const navigation = use(NavigationContext);
  // Tabs need no back button, because they have the tab bar.
  const isAboveTabs = navigation?.getState().type === 'stack' && navigation.canGoBack();
  return (
    <SafeAreaHOC>
      {hasWayBack && isAboveTabs && <ConsumerComps.StackHeader onBackClick={navigation.goBack} />}
      <View style={styles.middle}>{children}</View>
    </SafeAreaHOC>
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: DP._16 },
});
