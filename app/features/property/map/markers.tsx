/*
 * Draws the two markers and exports their sizes and anchors, with which the maps place them. An
 * anchor is a fraction of the width and height, so the drawing and these numbers have to agree.
 */
import { FImage } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { Color, ImageConst } from '#/core/constants';

const PIN = { width: 29, height: 45 };
const DOT = 18;

/** The tip of the pin is in the middle of its dot, and both mark the position. */
export const hotelMarker = {
  width: PIN.width,
  height: PIN.height + DOT / 2,
  anchor: { x: 0.5, y: PIN.height / (PIN.height + DOT / 2) },
};

export const originMarker = { width: DOT, height: DOT, anchor: { x: 0.5, y: 0.5 } };

/**
 * The image comes after the dot and therefore covers its upper half.
 */
export const HotelMarker = () => (
  <View style={styles.hotel}>
    <View style={[styles.dot, styles.hotelDot]} />
    <FImage source={ImageConst.hotelMarker()} loading="eager" style={PIN} />
  </View>
);

export const OriginMarker = () => <View style={[styles.dot, styles.originDot]} />;

/**
 * The hotel's marker is 45 + 9 = 54 high. Its dot fills the lowest 18, from 36 to 54, so its
 * centre is at 45, where the pin ends.
 */
const styles = StyleSheet.create({
  hotel: { width: hotelMarker.width, height: hotelMarker.height },
  dot: {
    width: DOT,
    height: DOT,
    borderWidth: 3,
    borderRadius: DOT / 2,
    borderColor: Color.LINK,
  },
  hotelDot: {
    position: 'absolute',
    bottom: 0,
    left: (PIN.width - DOT) / 2,
    backgroundColor: Color.WHITE,
  },
  originDot: { backgroundColor: Color.LIGHT_SKY_BLUE },
});
