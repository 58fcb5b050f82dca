import { StyleSheet } from 'react-native';
import { DP } from '../../theme/dp';

/**
 * Width of a picture if there are several pictures. A part of the next picture is visible, so that
 * the user notices that the list scrolls.
 */
export const IMAGE_WIDTH = Math.round(DP.match_width * 0.7);

export const PICTURE_HEIGHT = 128;

/** Returns the style of each picture if a hotel has `count` pictures. */
export const pictureStyle = (count = 0) => (count < 2 ? styles.only : styles.oneOfSeveral);

const styles = StyleSheet.create({
  only: { width: DP.match_width, height: PICTURE_HEIGHT, marginRight: 1 },
  oneOfSeveral: { width: IMAGE_WIDTH, height: PICTURE_HEIGHT, marginRight: 1 },
});
