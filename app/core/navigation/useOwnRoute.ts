import {
  type StackActionType,
  StackActions,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import { type RouteName, type RouteParams } from './routes';

/**
 * Moves that act on the screen that asks for them, wherever it stands by then: a link or a
 * notification may have opened another one on top while its request ran.
 */
export function useOwnRoute() {
  const navigation = useNavigation();
  const { key: source } = useRoute();
  const move = (action: StackActionType) => {
    const target = navigation.getState()?.key;
    navigation.dispatch({ ...action, source, target });
  };
  return {
    close: () => move(StackActions.pop()),
    /** Goes back to a screen of that name where one is open: two would share one state. */
    replace<Name extends RouteName>(name: Name, params?: RouteParams[Name]) {
      const isOnTop = navigation.getState()?.routes.at(-1)?.key === source;
      const change = isOnTop ? StackActions.popTo : StackActions.replace;
      move(change(name, params));
    },
  };
}
