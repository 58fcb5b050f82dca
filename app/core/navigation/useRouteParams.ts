import { useRoute } from '@react-navigation/native';
import { type RouteName, type RouteParams } from './routes';

/** What the screen that calls it was given: `useRouteParams<'WebView'>()`. */
export function useRouteParams<Name extends RouteName>() {
  return useRoute().params as RouteParams[Name];
}
