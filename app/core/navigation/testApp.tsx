import { useRoute } from '@react-navigation/native';
import { combineReducers, configureStore, type Middleware, type Reducer } from '@reduxjs/toolkit';
import { render } from '@testing-library/react-native';
import { type ComponentType } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { appReducer } from '#/state/app/slice';
import { bookingReducer } from '#/state/booking/slice';
import { profileReducer } from '#/state/profile/slice';
import { pdpReducer } from '#/state/property/slice';
import { searchReducer } from '#/state/search/slice';
import { type RootState } from '#/state/store/rootState';
import { plugInStore } from '#/state/store/storeRef';
import { AppNavigator } from './AppNavigator';
import { SCREENS, TABS } from './routes';

const reducers = { appReducer, bookingReducer, pdpReducer, profileReducer, searchReducer };

function NamedScreen() {
  return <Text>{`Screen ${useRoute().name}`}</Text>;
}

type Components = Partial<Record<string, ComponentType<object>>>;

const listRoutes = <Name extends string>(names: Name[], components: Components = {}) =>
  names.map((name) => ({ name, component: components[name] ?? NamedScreen }));

/** The real navigator on a store with the slices that it and links need. A screen that is not given shows its name. */
export function openApp(components?: Components) {
  const actions: unknown[] = [];
  const noteActions: Middleware = () => (next) => (action) => {
    actions.push(action);
    return next(action);
  };
  const store = configureStore({
    reducer: combineReducers(reducers) as unknown as Reducer<RootState>,
    middleware: (defaults) => defaults().concat(noteActions),
  });
  plugInStore(store);
  const aboveTabs = Object.values(SCREENS).filter((name) => name !== SCREENS.HOME);
  render(
    <Provider store={store}>
      <AppNavigator
        screens={listRoutes(aboveTabs, components)}
        tabs={listRoutes(Object.values(TABS))}
      />
    </Provider>,
  );
  return { actions, getState: store.getState };
}
