import { useEffect, useState, type CSSProperties } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { addressOf } from './addressOf';
import { reportFailure } from './reportFailure';
import { type FImageProps } from './types';

/**
 * Time in milliseconds before a failed picture is requested again. The time doubles with each
 * failure.
 */
const PAUSE = 1000;
const MOST_TRIES = 7;

interface Outcome {
  address?: string;
  /** Undefined while the picture is loading. */
  isLoaded?: boolean;
  failures: number;
}

/**
 * Uses an `<img>`, because `expo-image` renders several times until its picture is visible, which
 * is too slow in a list of hotels.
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
  const [last, setOutcome] = useState<Outcome>();
  const outcome = last?.address === address ? last : undefined;
  const isLoaded = outcome?.isLoaded;
  const failures = outcome?.failures ?? 0;

  function showLoaded() {
    if (placeholder || last) setOutcome({ address, isLoaded: true, failures: 0 });
  }

  function showFailed() {
    setOutcome({ address, isLoaded: false, failures: failures + 1 });
    if (failures === 0) reportFailure(address);
  }

  useEffect(() => {
    if (isLoaded !== false) return undefined;
    const tryAgain = () => setOutcome({ address, failures });
    const timer = failures < MOST_TRIES && setTimeout(tryAgain, PAUSE * 2 ** failures);
    window.addEventListener('online', tryAgain);
    return () => {
      if (timer) clearTimeout(timer);
      window.removeEventListener('online', tryAgain);
    };
  }, [address, failures, isLoaded]);

  return (
    <View testID={testID} style={[styles.place, size, style as ViewStyle]}>
      {placeholder ? (
        <img alt="" src={placeholder} style={isLoaded ? hidden : fitted.cover} />
      ) : null}
      {address && tintColor ? <div style={tinted(address, tintColor)} /> : null}
      {address && !tintColor && isLoaded !== false ? (
        <img
          // A list can reuse this row for another hotel. The key then removes the previous picture
          // at once.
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
