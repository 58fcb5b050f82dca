import { useLayoutEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet, View, type Insets } from 'react-native';
import { pressWithKey } from '../utils/pressWithKey';
import { pressedStyle } from './pressedStyle';
import { type FTouchableOpacityProps } from './types';

/**
 * In browsers React Native's `Pressable` lacks `focusable`, `hitSlop` and the role `imagebutton`.
 * This component adds them.
 */
export function FTouchableOpacity({
  activeOpacity,
  style,
  focusable,
  hitSlop,
  accessibilityRole,
  children,
  ...rest
}: FTouchableOpacityProps) {
  return (
    <Pressable
      style={pressedStyle({ style, activeOpacity })}
      accessibilityRole={accessibilityRole === 'imagebutton' ? 'button' : accessibilityRole}
      tabIndex={focusable === false ? -1 : undefined}
      {...{ onKeyDownCapture: pressWithKey }}
      {...rest}
    >
      {hitSlop ? <Reach {...insetsOf(hitSlop)} /> : null}
      {children}
    </Pressable>
  );
}

const insetsOf = (hitSlop: number | Insets): Insets =>
  typeof hitSlop === 'number'
    ? { top: hitSlop, right: hitSlop, bottom: hitSlop, left: hitSlop }
    : hitSlop;

/**
 * Extends the touch area by `hitSlop`. The touch area ends at the right edge of the window, because
 * otherwise the page would get wider.
 */
function Reach({ top = 0, right = 0, bottom = 0, left = 0 }: Insets) {
  const [excess, setExcess] = useState(0);
  const area = useRef<View & HTMLElement>(null);

  useLayoutEffect(() => {
    if (!right) return;
    const beyond = area.current!.getBoundingClientRect().right - window.innerWidth;
    // A control that is outside the window is in a list that scrolls sideways. It keeps its whole
    // touch area, because it cannot make the page wider.
    if (beyond > 0 && beyond <= right) setExcess(beyond);
  }, [right]);

  const place = { top: -top, right: excess - right, bottom: -bottom, left: -left };
  return <View ref={area} style={[styles.reach, place]} />;
}

const styles = StyleSheet.create({ reach: { position: 'absolute' } });
