import { useRoute } from '@react-navigation/native';
import { type RouteName, type RouteParams } from './routes';

/** Returns the parameters of the calling screen: `useRouteParams<'WebView'>()`. */
export function useRouteParams<Name extends RouteName>() {
  return useRoute().params as RouteParams[Name];
}
