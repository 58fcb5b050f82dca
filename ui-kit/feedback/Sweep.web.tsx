import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { type SweepProps } from './types';

/** CSS values for the easings that phones use. */
const curves = { linear: 'linear', ease: 'cubic-bezier(0.42, 0, 1, 1)' };

/** The browser runs this animation itself, so it stays smooth while JavaScript is busy. */
export function Sweep({
  from,
  to,
  duration,
  delay = 0,
  easing = 'linear',
  style,
  children,
}: SweepProps) {
  const content = useRef<View & HTMLElement>(null);

  useEffect(() => {
    const start = { transform: `translateX(${from}px)` };
    const end = { transform: `translateX(${to}px)` };
    const time = delay + duration;
    const pass = { ...start, offset: delay / time, easing: curves[easing] };
    const passes = content.current?.animate([start, pass, end], {
      duration: time,
      iterations: Infinity,
    });
    return () => passes?.cancel();
  }, [from, to, duration, delay, easing]);

  return (
    <View ref={content} style={[style, { transform: [{ translateX: from }] }]}>
      {children}
    </View>
  );
}
