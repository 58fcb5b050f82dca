import { type PropsWithChildren, useState } from 'react';
import { type LayoutRectangle, StyleSheet, View } from 'react-native';
import Svg, { Polyline } from 'react-native-svg';
import { Color } from '#/core/constants';
import { MapConstants } from './mapConstants';
import { HotelMarker, hotelMarker, OriginMarker, originMarker } from './markers';
import { type MapCanvasProps, type MapView, type Position } from './types';

/** The hotel and the route to it, on an empty background. */
export function PlainMap({ hotel, origin, route, view }: MapCanvasProps) {
  const [frame, setFrame] = useState<LayoutRectangle>();
  const pointOf = frame && fit(view, frame);
  return (
    <View style={styles.ground} onLayout={({ nativeEvent }) => setFrame(nativeEvent.layout)}>
      {pointOf && (
        <>
          {route && (
            <Svg width="100%" height="100%">
              <Polyline
                points={route.map(pointOf).flatMap(({ x, y }) => [x, y])}
                fill="none"
                stroke={Color.LINK}
                strokeWidth={3}
              />
            </Svg>
          )}
          <Place at={pointOf(hotel)} size={hotelMarker}>
            <HotelMarker />
          </Place>
          {origin && (
            <Place at={pointOf(origin)} size={originMarker}>
              <OriginMarker />
            </Place>
          )}
        </>
      )}
    </View>
  );
}

interface Point {
  x: number;
  y: number;
}

interface PlaceProps extends PropsWithChildren {
  at: Point;
  size: typeof hotelMarker;
}

const Place = ({ at, size: { anchor, width, height }, children }: PlaceProps) => (
  <View style={[styles.place, { left: at.x - anchor.x * width, top: at.y - anchor.y * height }]}>
    {children}
  </View>
);

/**
 * Returns a function that converts positions to points in the frame. All positions of the view then
 * lie inside its insets.
 */
function fit({ positions, insets }: MapView, frame: LayoutRectangle) {
  const { top, right, bottom, left } = insets;
  const latitudes = spanOf(positions.map(({ latitude }) => latitude));
  const longitudes = spanOf(positions.map(({ longitude }) => longitude));
  // Away from the equator, a degree of longitude is shorter than a degree of latitude.
  const narrowing = Math.cos((latitudes.middle * Math.PI) / 180);
  const scale = Math.min(
    (frame.width - left - right) / (longitudes.length * narrowing),
    (frame.height - top - bottom) / latitudes.length,
  );
  return ({ latitude, longitude }: Position): Point => ({
    x: (left + frame.width - right) / 2 + (longitude - longitudes.middle) * narrowing * scale,
    y: (top + frame.height - bottom) / 2 - (latitude - latitudes.middle) * scale,
  });
}

/**
 * The middle and length of a range. The length is never 0, so that a single place is shown with its
 * surroundings.
 */
function spanOf(values: number[]) {
  const least = values.reduce((one, other) => Math.min(one, other));
  const most = values.reduce((one, other) => Math.max(one, other));
  return {
    middle: (least + most) / 2,
    length: Math.max(most - least, MapConstants.LATITUDE_DELTA),
  };
}

const styles = StyleSheet.create({
  ground: { ...StyleSheet.absoluteFill, backgroundColor: Color.PALE_BLUE_GRAY },
  place: { position: 'absolute' },
});
