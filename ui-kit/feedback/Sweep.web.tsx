import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { type SweepProps } from './types';

/** The browser moves the content by itself, so it glides on while the script is busy. */
export function Sweep({ from, to, duration, delay = 0, style, children }: SweepProps) {
  const content = useRef<View & HTMLElement>(null);

  useEffect(() => {
    const start = { transform: `translateX(${from}px)` };
    const end = { transform: `translateX(${to}px)` };
    const time = delay + duration;
    const passes = content.current?.animate([start, { ...start, offset: delay / time }, end], {
      duration: time,
      iterations: Infinity,
    });
    return () => passes?.cancel();
  }, [from, to, duration, delay]);

  return (
    <View ref={content} style={[style, { transform: [{ translateX: from }] }]}>
      {children}
    </View>
  );
}
