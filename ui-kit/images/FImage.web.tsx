import { useState, type CSSProperties } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { addressOf } from './addressOf';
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
  resizeMode = 'cover',
  tintColor,
  accessibilityLabel = '',
  loading = 'lazy',
  testID,
}: FImageProps) {
  const address = addressOf(source);
  const placeholder = addressOf(defaultSource);
  const size = width == null && height == null ? null : { width, height };
  const [outcome, setOutcome] = useState<{ address?: string; isLoaded: boolean }>();
  const isLoaded = outcome?.address === address ? outcome?.isLoaded : undefined;

  function showLoaded() {
    if (placeholder || outcome) setOutcome({ address, isLoaded: true });
  }

  function showFailed() {
    setOutcome({ address, isLoaded: false });
    reportFailure(address);
  }

  return (
    <View testID={testID} style={[styles.place, size, style as ViewStyle]}>
      {placeholder ? (
        <img alt="" src={placeholder} style={isLoaded ? hidden : fitted.cover} />
      ) : null}
      {address && tintColor ? <div style={tinted(address, tintColor)} /> : null}
      {address && !tintColor && isLoaded !== false ? (
        <img
          // A row that now shows another hotel must not show the last one's picture meanwhile.
          key={address}
          alt={accessibilityLabel}
          src={address}
          loading={loading}
          decoding="async"
          draggable={false}
          style={fitted[resizeMode]}
          onLoad={showLoaded}
          onError={showFailed}
        />
      ) : null}
    </View>
  );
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
