/*
 * Shows a page in the native web view, hands the caller's props through and fixes the other
 * settings. The injected script posts the title, which reaches `onMessage` as `nativeEvent.data`.
 */
import { WebView } from 'react-native-webview';
import { type GenericWebViewProps } from './types';

// `window.ReactNativeWebView` exists only if `onMessage` is set.
const reportTitle =
  'window.ReactNativeWebView && window.ReactNativeWebView.postMessage(document.title); true;';

/** A web page inside the app. After each load `onMessage` receives the page's title. */
export function GenericWebView({
  ref,
  source,
  userAgent,
  style,
  originWhitelist,
  onShouldStartLoadWithRequest,
  onLoadStart,
  onError,
  renderLoading,
  renderError,
  onMessage,
  sharedCookiesEnabled,
}: GenericWebViewProps<WebView>) {
  // The caller's `style` comes after `flex: 1`, so it can override it. `renderLoading` has an
  // effect on the first load only because `startInLoadingState` is set.
  return (
    <WebView
      ref={ref}
      source={source}
      userAgent={userAgent}
      style={[{ flex: 1 }, style]}
      originWhitelist={originWhitelist}
      onShouldStartLoadWithRequest={onShouldStartLoadWithRequest}
      onLoadStart={onLoadStart}
      onError={onError}
      renderLoading={renderLoading}
      renderError={renderError}
      onMessage={onMessage}
      sharedCookiesEnabled={sharedCookiesEnabled}
      bounces={false}
      javaScriptEnabled
      domStorageEnabled
      dataDetectorTypes="none"
      startInLoadingState
      injectedJavaScript={reportTitle}
    />
  );
}
