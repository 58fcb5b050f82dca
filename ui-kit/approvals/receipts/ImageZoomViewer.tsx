import { Image, StyleSheet } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';

/**
 * A picture that fills its parent. The user enlarges the picture with two fingers. When the fingers
 * leave the screen, the picture returns to its normal size.
 */
export function ImageZoomViewer({ item }: { item: string }) {
  const scale = useSharedValue(1);
  const pinch = Gesture.Pinch()
    .onUpdate((event) => scale.set(event.scale))
    .onFinalize(() => scale.set(withSpring(1)));
  const zoomed = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));
  return (
    // "pan-x" lets the user swipe to the next picture with one finger in browsers, too.
    <GestureDetector gesture={pinch} touchAction="pan-x">
      <Animated.View style={[styles.place, zoomed]}>
        <Image source={{ uri: item }} resizeMode="contain" style={styles.picture} />
      </Animated.View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  place: { flex: 1 },
  picture: { width: '100%', height: '100%' },
});
