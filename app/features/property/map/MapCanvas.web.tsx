/*
 * Draws the map in browsers with Leaflet, inside a React Native view. The first effect creates the
 * map and stores it in state; the other effects wait for it, then set the zoom limits, move the
 * map to the view and draw the route. The markers stay React components: `Place` hands Leaflet an
 * empty element as the icon and renders its children into that element through a portal.
 */
import { divIcon, type Map, map as createMap, marker, polyline, tileLayer } from 'leaflet';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { createPortal } from 'react-dom';
import { StyleSheet, View } from 'react-native';
import { Color } from '#/core/constants';
import { settings } from '#/lib/settings';
import { MapConstants } from './mapConstants';
import { mapStyles } from './mapStyles';
import { HotelMarker, hotelMarker, OriginMarker, originMarker } from './markers';
import { type MapCanvasProps, type Position } from './types';

const { CLOSEST_ZOOM, MAX_ZOOM, MIN_ZOOM } = MapConstants;

/**
 * Leaflet takes the latitude first, whereas GeoJSON, which `findRoute` reads, has the longitude
 * first.
 */
const pointOf = ({ latitude, longitude }: Position): [number, number] => [latitude, longitude];

/** A map with the hotel and the route to it. Without map tiles, the background is empty. */
export default function MapCanvas({ hotel, origin, route, view }: MapCanvasProps) {
  const frame = useRef<View & HTMLElement>(null);
  // State and not a ref, because storing the map must cause the render in which the other effects
  // and the markers can use it.
  const [map, setMap] = useState<Map>();

  useEffect(() => {
    // With steps of a quarter zoom level, `fitBounds` can fill the frame more closely than with
    // whole levels.
    const created = createMap(frame.current!, { attributionControl: false, zoomSnap: 0.25 });
    if (settings.mapTiles) tileLayer(settings.mapTiles, { maxZoom: CLOSEST_ZOOM }).addTo(created);
    setMap(created);
    return () => {
      created.remove();
    };
  }, []);

  // Must stay above the effect that calls `fitBounds`. Effects run in order and `fitBounds`
  // respects the zoom limits, so a distant origin would otherwise be fitted with the old minimum
  // of 11 and lie outside the frame.
  useEffect(() => {
    map?.setMinZoom(origin ? 0 : MIN_ZOOM).setMaxZoom(origin ? CLOSEST_ZOOM : MAX_ZOOM);
  }, [map, origin]);

  useEffect(() => {
    const { top, right, bottom, left } = view.insets;
    map?.fitBounds(view.positions.map(pointOf), {
      paddingTopLeft: [left, top],
      paddingBottomRight: [right, bottom],
    });
  }, [map, view]);

  useEffect(() => {
    if (!map || !route) return;
    const line = polyline(route.map(pointOf), { color: Color.LINK, weight: 3 }).addTo(map);
    return () => {
      line.remove();
    };
  }, [map, route]);

  return (
    <View style={StyleSheet.absoluteFill}>
      <style>{mapStyles}</style>
      <View ref={frame} style={styles.ground} />
      {map && (
        <>
          <Place map={map} position={hotel} size={hotelMarker}>
            <HotelMarker />
          </Place>
          {origin && (
            <Place map={map} position={origin} size={originMarker}>
              <OriginMarker />
            </Place>
          )}
        </>
      )}
    </View>
  );
}

interface PlaceProps {
  map: Map;
  position: Position;
  size: typeof hotelMarker;
  children: ReactNode;
}

function Place({ map, position, size, children }: PlaceProps) {
  const [view] = useState(() => document.createElement('div'));
  // The effect depends on these two numbers, so a new `position` object with equal values does not
  // replace the marker.
  const { latitude, longitude } = position;

  useEffect(() => {
    const { anchor, height, width } = size;
    // Leaflet wants the anchor in pixels, but `size` holds fractions. For the hotel this gives 0.5
    // * 29 = 14.5 across and 45 / 54 * 54 = 45 down.
    const icon = divIcon({
      html: view,
      className: '',
      iconSize: [width, height],
      iconAnchor: [anchor.x * width, anchor.y * height],
    });
    const looksOnly = { interactive: false, keyboard: false };
    const place = marker([latitude, longitude], { icon, ...looksOnly }).addTo(map);
    return () => {
      place.remove();
    };
  }, [map, view, size, latitude, longitude]);

  return createPortal(children, view);
}

const styles = StyleSheet.create({ ground: { flex: 1, backgroundColor: Color.PALE_BLUE_GRAY } });
