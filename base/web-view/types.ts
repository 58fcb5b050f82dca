/*
 * Describes the props that the native and the browser web view share, with `Handle` as the type
 * behind `ref`.
 */
import { type Ref } from 'react';
import { type WebViewProps } from 'react-native-webview';

type PlatformInputs = Pick<
  WebViewProps,
  | 'userAgent'
  | 'style'
  | 'originWhitelist'
  | 'onShouldStartLoadWithRequest'
  | 'onLoadStart'
  | 'onError'
  | 'renderLoading'
  | 'renderError'
  | 'onMessage'
  | 'sharedCookiesEnabled'
>;

export interface GenericWebViewProps<Handle> extends PlatformInputs {
  /** Receives the platform's own web view. */
  ref?: Ref<Handle>;
  /**
   * The iframe uses only `uri`, so `headers` have no effect in browsers.
   */
  source: { uri: string; headers?: Record<string, string> };
}
