import { FImage, FText } from '@tarvilo/ui-kit';
import { type PropsWithChildren, useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { Color, ImageConst, Strings } from '#/core/constants';
import { nativeDriver as useNativeDriver } from '#/lib/nativeDriver';

interface CouponTextContainerProps {
  visible: boolean;
  /**
   * While `animate` is true, the note is hidden. When `animate` becomes false again, the note
   * slides back in.
   */
  animate: boolean;
}

/**
 * Explains why the guest cannot pay at the hotel. The note slides in again when the guest presses
 * the disabled button.
 */
export function CouponTextContainer({ visible, animate }: CouponTextContainerProps) {
  if (!visible) return null;
  return (
    <SlideInFromBottom isGone={animate}>
      <FImage source={ImageConst.errorIcon()} width={16} height={16} />
      <FText style={styles.text}>{Strings.PDP_SCREEN.PAY_AT_HOTEL_NOT_AVAILABLE}</FText>
    </SlideInFromBottom>
  );
}

function SlideInFromBottom({ isGone, children }: PropsWithChildren<{ isGone: boolean }>) {
  const [translateY] = useState(() => new Animated.Value(10));
  const [opacity] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const spring = { toValue: isGone ? 40 : 0, friction: 7, tension: 40, useNativeDriver };
    const fade = { toValue: isGone ? 0 : 1, duration: isGone ? 100 : 300, useNativeDriver };
    const moves = Animated.parallel([
      Animated.spring(translateY, spring),
      Animated.timing(opacity, fade),
    ]);
    moves.start();
    return () => moves.stop();
  }, [isGone, opacity, translateY]);

  return (
    <Animated.View style={[styles.strip, { opacity, transform: [{ translateY }] }]}>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    padding: 8,
    backgroundColor: Color.ROSE_BLUSH,
  },
  text: { fontSize: 12, color: Color.WINE_RED },
});
