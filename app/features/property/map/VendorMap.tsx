/*
 * Draws the map with `react-native-maps`. It opens on the surroundings of the hotel, and once the
 * native map reports that it is ready, it moves to `view` and does so again for each new one. The
 * markers, the route line and the zoom limits follow the props directly.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import MapView, { Marker, Polyline, PROVIDER_DEFAULT, PROVIDER_GOOGLE } from 'react-native-maps';
import { Color } from '#/core/constants';
import { hasMapsKey } from './hasMapsKey';
import { MapConstants } from './mapConstants';
import { HotelMarker, hotelMarker, OriginMarker, originMarker } from './markers';
import { type MapCanvasProps } from './types';

/** Replaces `anchor`, which the map of iOS does not support. */
const footOfPin = { x: 0, y: hotelMarker.height * (0.5 - hotelMarker.anchor.y) };

const { CLOSEST_ZOOM, LATITUDE_DELTA, LONGITUDE_DELTA, MAX_ZOOM, MIN_ZOOM } = MapConstants;

/** A map with the hotel and the route to it. */
export function VendorMap({ hotel, origin, route, view }: MapCanvasProps) {
  const map = useRef<MapView>(null);
  const [isReady, setIsReady] = useState(false);

  const showView = useEffectEvent(() =>
    map.current?.fitToCoordinates(view.positions, { edgePadding: view.insets, animated: true }),
  );
  // `view` is listed although only `showView` reads it, because its change is what moves the map.
  // A view that arrives before the map is ready is shown when `isReady` turns true.
  useEffect(() => {
    if (isReady) showView();
  }, [isReady, view]);

  // The offset in `footOfPin` is 54 * 0.5 - 45 = -18, which lifts the hotel's marker until the tip
  // of the pin is on the position. The marker of the origin is anchored at its centre and needs no
  // offset.
  return (
    <MapView
      ref={map}
      provider={hasMapsKey ? PROVIDER_GOOGLE : PROVIDER_DEFAULT}
      initialRegion={{
        ...hotel,
        latitudeDelta: LATITUDE_DELTA,
        longitudeDelta: LONGITUDE_DELTA,
      }}
      zoomControlEnabled
      rotateEnabled={false}
      minZoomLevel={origin ? 0 : MIN_ZOOM}
      maxZoomLevel={origin ? CLOSEST_ZOOM : MAX_ZOOM}
      onMapReady={() => setIsReady(true)}
      style={StyleSheet.absoluteFill}
    >
      <Marker coordinate={hotel} anchor={hotelMarker.anchor} centerOffset={footOfPin}>
        <HotelMarker />
      </Marker>
      {origin && (
        <Marker coordinate={origin} anchor={originMarker.anchor}>
          <OriginMarker />
        </Marker>
      )}
      {route && <Polyline coordinates={route} strokeWidth={3} strokeColor={Color.LINK} />}
    </MapView>
  );
}
