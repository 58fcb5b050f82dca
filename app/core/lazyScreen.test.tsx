import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { screen } from '@testing-library/react-native';
import { openStore } from '#test/store';
import { lazyScreen } from './lazyScreen';
import { SCREENS } from './navigation/routes';

const Stack = createNativeStackNavigator();
const Page = lazyScreen(() => new Promise(() => {}));

test.each([
  [SCREENS.MEMBERSHIP, 1],
  [SCREENS.HOTEL_MAP, 0],
])('while the code of %s loads, the page has %i title bars', (name, bars) => {
  const routes = [{ name: SCREENS.HOME }, { name }];
  openStore({}).draw(
    <NavigationContainer initialState={{ index: 1, routes }}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name={SCREENS.HOME}>{() => null}</Stack.Screen>
        <Stack.Screen name={name} component={Page} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  screen.getByLabelText('Loading');
  expect(screen.queryAllByLabelText('Go back')).toHaveLength(bars);
});
