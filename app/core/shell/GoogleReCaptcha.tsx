import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';
import { type GoogleReCaptchaProps } from './humanCheck.types';
import { humanCheckPage } from './humanCheckPage';

/**
 * The web view replaces `window.postMessage`. This script restores the function, because the human
 * check works only if the function looks native.
 */
const restoreMessaging = `(function () {
  var original = window.postMessage;
  var restored = function (message, targetOrigin, transfer) {
    return original(message, targetOrigin, transfer);
  };
  restored.toString = function () { return 'function postMessage() { [native code] }'; };
  window.postMessage = restored;
})();`;

export function GoogleReCaptcha({
  onMessage,
  siteKey,
  url,
  languageCode,
  style,
}: GoogleReCaptchaProps) {
  return (
    <WebView
      originWhitelist={['*']}
      mixedContentMode="always"
      javaScriptEnabled
      automaticallyAdjustContentInsets
      source={{ html: humanCheckPage({ siteKey, languageCode }), baseUrl: url }}
      injectedJavaScript={restoreMessaging}
      onMessage={({ nativeEvent }) => onMessage(nativeEvent.data)}
      style={[styles.page, style]}
    />
  );
}

const styles = StyleSheet.create({
  page: { width: '100%', minHeight: 1, opacity: 0.99, backgroundColor: 'transparent' },
});
