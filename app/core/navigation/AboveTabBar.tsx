import { type PropsWithChildren, use, useMemo, useSyncExternalStore } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { BAR_HEIGHT } from './AppTabNavigator';
import { navigationRef } from './navigationRef';
import { SCREENS } from './routes';

/** For what floats over the screens. Its content finds the tab bar among what is to be kept clear. */
export function AboveTabBar({ children }: PropsWithChildren) {
  const insets = use(SafeAreaInsetsContext);
  const isBarShown = useSyncExternalStore(watchRoutes, isTabOnTop);
  const clear = useMemo(
    () => insets && { ...insets, bottom: insets.bottom + (isBarShown ? BAR_HEIGHT : 0) },
    [insets, isBarShown],
  );
  return <SafeAreaInsetsContext value={clear}>{children}</SafeAreaInsetsContext>;
}

const watchRoutes = (onChange: () => void) => navigationRef.addListener('state', onChange);

const isTabOnTop = () =>
  navigationRef.current?.getRootState()?.routes.at(-1)?.name === SCREENS.HOME;
