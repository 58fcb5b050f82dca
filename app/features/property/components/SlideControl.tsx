import { FImage, FTouchableOpacity } from '@tarvilo/ui-kit';
import { StyleSheet } from 'react-native';
import { DP, ImageConst } from '#/core/constants';

interface SlideControlProps {
  direction: 'previous' | 'next';
  onPress: () => void;
}

/** A button at the edge of the pictures, which shows the next or previous one. */
export function SlideControl({ direction, onPress }: SlideControlProps) {
  const isNext = direction === 'next';
  return (
    <FTouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={isNext ? 'Next picture' : 'Previous picture'}
      onPress={onPress}
      style={[styles.edge, isNext ? styles.right : styles.left]}
    >
      <FImage source={ImageConst.slideIcon()} style={[styles.arrow, isNext && styles.mirrored]} />
    </FTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  edge: {
    position: 'absolute',
    top: 0,
    bottom: DP._12,
    justifyContent: 'center',
    width: '15%',
    paddingHorizontal: DP._8,
  },
  left: { left: 0, alignItems: 'flex-start' },
  right: { right: 0, alignItems: 'flex-end' },
  arrow: { width: DP._24, height: DP._24 },
  mirrored: { transform: [{ scaleX: -1 }] },
});
