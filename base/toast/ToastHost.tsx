import { type ReactNode, useContext, useEffect, useState } from 'react';
import {
  AccessibilityInfo,
  Animated,
  type StyleProp,
  StyleSheet,
  Text,
  View,
  type ViewStyle,
} from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { nativeDriver } from './nativeDriver';

export type ToastPosition = 'top' | 'bottom';

/** Returns the style of the card for a progress from 0 (hidden) to 1 (shown). */
export type ToastTransition = (
  progress: Animated.Value,
) => Animated.WithAnimatedValue<StyleProp<ViewStyle>>;

interface ToastMessage {
  message: string;
  position?: ToastPosition;
  backgroundColor?: string;
  color?: string;
  duration?: number;
  renderCustomContent?: () => ReactNode;
  transitionConfig?: ToastTransition;
}

/** With its own animated value, each message starts hidden, even when it replaces another. */
type ShownMessage = ToastMessage & { progress: Animated.Value };

const DEFAULT_DURATION = 3000;

/** Only the last host shows messages: an open dialog mounts its own host, on top of the screens. */
const hosts: ((message?: ShownMessage) => void)[] = [];

/** A new message replaces the visible one. Without a mounted host nothing happens. */
export const toastHost = {
  show(message: ToastMessage) {
    hosts.at(-1)?.({ ...message, progress: new Animated.Value(0) });
  },

  hide() {
    for (const display of hosts) display(undefined);
  },
};

export function ToastHost({ position: defaultPosition = 'bottom' }: { position?: ToastPosition }) {
  const [shown, setShown] = useState<ShownMessage>();
  const insets = useContext(SafeAreaInsetsContext);

  useEffect(() => {
    hosts.push(setShown);
    return () => void hosts.splice(hosts.indexOf(setShown), 1);
  }, []);

  useEffect(() => {
    if (!shown) return;
    const { message, progress, duration = DEFAULT_DURATION } = shown;
    AccessibilityInfo.announceForAccessibility(message);
    const visit = Animated.sequence([
      move(progress, 1),
      Animated.delay(duration),
      move(progress, 0),
    ]);
    visit.start(({ finished }) => {
      if (finished) setShown(undefined);
    });
    return () => visit.stop();
  }, [shown]);

  if (!shown) return null;

  const { position = defaultPosition, transitionConfig, progress } = shown;
  return (
    <View style={[styles.edge, { [position]: insets?.[position] ?? 0 }]}>
      <Animated.View
        role="alert"
        testID="toast"
        style={[
          styles.card,
          { backgroundColor: shown.backgroundColor },
          transitionConfig?.(progress) ?? slideIn(progress, position),
        ]}
      >
        <View style={styles.message}>
          <Text style={[styles.text, { color: shown.color }]}>{shown.message}</Text>
        </View>
        {shown.renderCustomContent?.()}
      </Animated.View>
    </View>
  );
}

function move(progress: Animated.Value, toValue: number) {
  return Animated.timing(progress, {
    toValue,
    duration: 250,
    useNativeDriver: nativeDriver,
  });
}

function slideIn(progress: Animated.Value, position: ToastPosition) {
  const outputRange = position === 'top' ? [-80, 0] : [80, 0];
  return {
    opacity: progress,
    transform: [{ translateY: progress.interpolate({ inputRange: [0, 1], outputRange }) }],
  };
}

const styles = StyleSheet.create({
  edge: {
    position: 'absolute',
    left: 0,
    right: 0,
    alignItems: 'center',
    padding: 12,
    pointerEvents: 'box-none',
  },
  /** Presses go through to the screen below, except on a button of the message. */
  card: {
    pointerEvents: 'box-none',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    width: '100%',
    maxWidth: 480,
    paddingHorizontal: 16,
    paddingVertical: 14,
    borderRadius: 8,
    boxShadow: '0 4px 16px #00000040',
  },
  message: { flex: 1, pointerEvents: 'none' },
  text: { fontFamily: 'Roboto-Regular', fontSize: 14, lineHeight: 20 },
});
