import { useState, type CSSProperties } from 'react';
import { StyleSheet, View, type ImageRequireSource, type ViewStyle } from 'react-native';
import { reportFailure } from './reportFailure';
import { type FImageProps } from './types';

/**
 * The browser's own picture. The one of the phones draws itself anew several times until it stands
 * here, which a list of hotels cannot afford.
 */
export function FImage({
  source,
  defaultSource,
  width,
  height,
  style,
  contentFit = 'cover',
  tintColor,
  accessibilityLabel = '',
  loading = 'lazy',
  testID,
}: FImageProps) {
  const address = addressOf(source);
  const placeholder = addressOf(defaultSource);
  const [loaded, setLoaded] = useState<string>();
  const [failed, setFailed] = useState<string>();

  function giveUp() {
    setFailed(address);
    reportFailure(address);
  }

  return (
    <View testID={testID} style={[styles.place, { width, height }, style as ViewStyle]}>
      {placeholder ? (
        <img alt="" src={placeholder} style={loaded === address ? hidden : fitted.cover} />
      ) : null}
      {address && tintColor ? <div style={tinted(address, tintColor)} /> : null}
      {address && !tintColor && failed !== address ? (
        <img
          // A row that now shows another hotel must not show the last one's picture meanwhile.
          key={address}
          alt={accessibilityLabel}
          src={address}
          loading={loading}
          decoding="async"
          draggable={false}
          style={fitted[contentFit]}
          onLoad={placeholder ? () => setLoaded(address) : undefined}
          onError={giveUp}
        />
      ) : null}
    </View>
  );
}

/** In a browser build the bundler hands out records of its own pictures, too. */
function addressOf(source: FImageProps['source']): string | undefined {
  return (source as Partial<Exclude<typeof source, ImageRequireSource>>)?.uri ?? undefined;
}

const filling: CSSProperties = {
  position: 'absolute',
  inset: 0,
  width: '100%',
  height: '100%',
};

const fitted = {
  cover: { ...filling, objectFit: 'cover' },
  contain: { ...filling, objectFit: 'contain' },
} satisfies Record<string, CSSProperties>;

const hidden: CSSProperties = { display: 'none' };

function tinted(address: string, color: string): CSSProperties {
  return {
    ...filling,
    backgroundColor: color,
    mask: `url("${address}") center / contain no-repeat`,
  };
}

const styles = StyleSheet.create({ place: { overflow: 'hidden' } });
