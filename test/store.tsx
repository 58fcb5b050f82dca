import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { type Action, combineReducers, type Reducer } from '@reduxjs/toolkit';
import { render } from '@testing-library/react-native';
import { type ComponentType, type PropsWithChildren, type ReactElement } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { type Saga } from 'redux-saga';
import { createAppStore } from '#/state/store/createAppStore';
import { type RootState } from '#/state/store/rootState';
import { plugInStore } from '#/state/store/storeRef';

type Reducers = { [Slice in keyof RootState]?: Reducer<RootState[Slice]> };
type RootReducer = (state: RootState | undefined, action: Action) => RootState;

const phone = {
  frame: { x: 0, y: 0, width: 360, height: 740 },
  insets: { top: 24, left: 0, right: 0, bottom: 0 },
};

const Stack = createNativeStackNavigator();

/**
 * Creates the app's store with only the slices and watchers that a test needs, because loading all
 * of them takes a second per test file. A test of the whole app passes `rootReducer`. `actions`
 * contains all dispatched actions, including those of sagas. Each call creates a new store, so
 * nothing remains for the next test.
 */
export function openStore(reducers: Reducers | RootReducer, ...watchers: Saga[]) {
  const reducer =
    typeof reducers === 'function'
      ? reducers
      : (combineReducers(reducers) as unknown as RootReducer);
  const actions: Action[] = [];
  const store = createAppStore(
    (state: RootState | undefined, action: Action) => {
      actions.push(action);
      return reducer(state, action);
    },
    ...watchers,
  );
  plugInStore(store);
  actions.length = 0;

  const OnPhone = ({ children }: PropsWithChildren) => (
    <SafeAreaProvider initialMetrics={phone}>
      <Provider store={store}>{children}</Provider>
    </SafeAreaProvider>
  );
  const draw = (element: ReactElement) => render(element, { wrapper: OnPhone });

  return {
    store,
    actions,
    draw,
    /** Renders a component inside a navigator, for components that use their route. */
    drawScreen: (name: string, component: ComponentType<object>, params?: object) =>
      draw(
        <NavigationContainer>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name={name} component={component} initialParams={params} />
          </Stack.Navigator>
        </NavigationContainer>,
      ),
  };
}
