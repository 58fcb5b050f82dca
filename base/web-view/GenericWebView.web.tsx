import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { type WebViewMessageEvent } from 'react-native-webview';
import { type GenericWebViewProps } from './types';

// The list leaves out "allow-top-navigation", so that the page cannot replace the app around it. On
// phones the page cannot do this either.
const allowed =
  'allow-forms allow-popups allow-popups-to-escape-sandbox allow-same-origin allow-scripts';

/**
 * The app cannot set the headers or the user agent of an iframe. If a page comes from another site,
 * the browser does not report its title, pressed links and failures.
 */
export function GenericWebView({
  ref,
  source,
  style,
  renderLoading,
  onMessage,
}: GenericWebViewProps<HTMLIFrameElement>) {
  const [isLoading, setIsLoading] = useState(true);
  const [tries, setTries] = useState(1);

  // An iframe does not report failures. If there is no connection, assume that the page has failed.
  const hasFailed = useRef(false);
  useEffect(() => {
    const tryAgain = () => {
      if (!hasFailed.current) return;
      setIsLoading(true);
      setTries((count) => count + 1);
    };
    window.addEventListener('online', tryAgain);
    return () => window.removeEventListener('online', tryAgain);
  }, []);

  function finishLoading(frame: HTMLIFrameElement) {
    setIsLoading(false);
    hasFailed.current = !navigator.onLine;
    const page = frame.contentDocument;
    if (!page) return;
    const { title, URL: url } = page;
    onMessage?.({ nativeEvent: { data: title, title, url } } as WebViewMessageEvent);
  }

  return (
    <View style={[{ flex: 1 }, style]}>
      <iframe
        key={tries}
        ref={ref}
        src={source.uri}
        title="Web page"
        sandbox={allowed}
        onLoad={(event) => finishLoading(event.currentTarget)}
        style={{ position: 'absolute', width: '100%', height: '100%', border: 0 }}
      />
      {isLoading && renderLoading?.()}
    </View>
  );
}
