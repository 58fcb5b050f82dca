import { lazyScreen } from '../lazyScreen';

export const WebViewScreen = lazyScreen(() => import('./WebViewScreen'));
