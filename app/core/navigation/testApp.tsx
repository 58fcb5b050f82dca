import { useRoute } from '@react-navigation/native';
import { type ComponentType } from 'react';
import { Text } from 'react-native';
import { type Saga } from 'redux-saga';
import { appReducer } from '#/state/app/slice';
import { bookingReducer } from '#/state/booking/slice';
import { homeReducer } from '#/state/home/slice';
import { profileReducer } from '#/state/profile/slice';
import { pdpReducer } from '#/state/property/slice';
import { searchReducer } from '#/state/search/slice';
import { openStore } from '#test/store';
import { AppNavigator } from './AppNavigator';
import { SCREENS, TABS } from './routes';

const reducers = {
  appReducer,
  bookingReducer,
  homeReducer,
  pdpReducer,
  profileReducer,
  searchReducer,
};

function NamedScreen() {
  return <Text>{`Screen ${useRoute().name}`}</Text>;
}

type Components = Partial<Record<string, ComponentType<object>>>;

const listRoutes = <Name extends string>(names: Name[], components: Components = {}) =>
  names.map((name) => ({ name, component: components[name] ?? NamedScreen }));

/**
 * Renders the real navigator, with the slices that it and links need. Screens that are not in
 * `components` show their name.
 */
export function openApp(components?: Components, ...watchers: Saga[]) {
  const { store, actions, draw } = openStore(reducers, ...watchers);
  const aboveTabs = Object.values(SCREENS).filter((name) => name !== SCREENS.HOME);
  const app = () => (
    <AppNavigator
      screens={listRoutes(aboveTabs, components)}
      tabs={listRoutes(Object.values(TABS))}
    />
  );
  const openWindow = () => draw(app());
  const { rerender } = openWindow();
  return { actions, draw, openWindow, redraw: () => rerender(app()), getState: store.getState };
}
