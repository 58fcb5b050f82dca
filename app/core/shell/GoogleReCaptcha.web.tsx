import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { type GoogleReCaptchaProps } from './humanCheck.types';
import { humanCheckPage } from './humanCheckPage';

export function GoogleReCaptcha({ onMessage, siteKey, languageCode, style }: GoogleReCaptchaProps) {
  const frame = useRef<HTMLIFrameElement>(null);

  useEffect(() => {
    function receive({ source, data }: MessageEvent) {
      // Ignore messages from other pages. They can post to this window, too, and their text would
      // count as a token.
      if (source === frame.current?.contentWindow && typeof data === 'string') onMessage(data);
    }
    window.addEventListener('message', receive);
    return () => window.removeEventListener('message', receive);
  }, [onMessage]);

  return (
    <View style={[StyleSheet.absoluteFill, style]}>
      <iframe
        ref={frame}
        title="Human check"
        srcDoc={humanCheckPage({ siteKey, languageCode })}
        style={{ width: '100%', height: '100%', border: 0 }}
      />
    </View>
  );
}
