/*
 * Draws a pressable preview picture of a video, with a dark veil and a play symbol on top; playing
 * it is left to the caller's onPress.
 */
import { FImage, FTouchableOpacity, Glyph } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { Color, DP, ImageConst } from '#/core/constants';

interface VideoThumbnailProps {
  thumbnail: string;
  /**
   * Read out by screen readers, since the picture and the play symbol hold no text.
   */
  label: string;
  /** If true, the video takes the whole width. */
  isOnly: boolean;
  onPress: () => void;
}

/**
 * With several videos the frame is narrower than the screen, so a part of the next item shows that
 * the strip can be scrolled. For a match_width of 390, a single video is 342 wide and one of
 * several is 300.
 */
export const VideoThumbnail = ({ thumbnail, label, isOnly, onPress }: VideoThumbnailProps) => (
  <FTouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={label}
    onPress={onPress}
    style={[styles.frame, { width: isOnly ? DP.match_width - 48 : DP.match_width / 1.3 }]}
  >
    <FImage
      source={{ uri: thumbnail }}
      defaultSource={ImageConst.vaviDizaDozovuruziv()}
      resizeMode="cover"
      style={styles.picture}
    />
    <View style={styles.veil}>
      <View style={styles.button}>
        <Glyph name="play" size={DP._20} color={Color.WHITE} />
      </View>
    </View>
  </FTouchableOpacity>
);

/**
 * The veil comes after the picture and is placed absolutely, so it lies over it without taking up
 * space.
 */
const styles = StyleSheet.create({
  frame: { height: DP._175, borderRadius: DP._4, overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Color.BLACK_03,
  },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: DP._48,
    height: DP._48,
    borderRadius: DP._24,
    backgroundColor: Color.BLACK_06,
  },
});
