import { type KeyboardEvent } from 'react';
import { Pressable, StyleSheet, View, type Insets } from 'react-native';
import { pressedStyle } from './pressedStyle';
import { type FTouchableOpacityProps } from './types';

/** Gives the browser's touchable what it lacks beside the phones': `focusable` and `hitSlop`. */
export function FTouchableOpacity({
  activeOpacity,
  style,
  focusable,
  hitSlop,
  children,
  ...rest
}: FTouchableOpacityProps) {
  return (
    <Pressable
      style={pressedStyle({ style, activeOpacity })}
      tabIndex={focusable === false ? -1 : undefined}
      {...{ onKeyDown: pressWithKey }}
      {...rest}
    >
      {hitSlop ? <View style={[styles.reach, insetsOf(hitSlop)]} /> : null}
      {children}
    </Pressable>
  );
}

/** By itself the space bar presses buttons only, but guests expect it of boxes, marks and tabs. */
function pressWithKey(event: KeyboardEvent<HTMLElement>) {
  const { key, repeat, target, currentTarget } = event;
  const isPress = key === ' ' || key === 'Enter';
  if (!isPress || target !== currentTarget || currentTarget.matches('button, [role=link]')) return;
  // Else the browser also presses a button around this one, or scrolls.
  event.preventDefault();
  if (key === ' ' && !repeat) currentTarget.click();
}

const edges = ['top', 'right', 'bottom', 'left'] as const;

const insetsOf = (hitSlop: number | Insets) =>
  Object.fromEntries(
    edges.map((edge) => [edge, -(typeof hitSlop === 'number' ? hitSlop : (hitSlop[edge] ?? 0))]),
  );

const styles = StyleSheet.create({ reach: { position: 'absolute' } });
