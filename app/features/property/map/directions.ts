/*
 * Asks the routes service for a way by car and converts the first route of the answer to
 * kilometres and positions. The field mask requests just the fields that `FoundRoutes` describes,
 * so the two must change together. A failed request is not caught here and reaches the caller.
 */
import { AppInfoLayer } from '@tarvilo/base';
import { askService } from '#/lib/api/askService';
import { settings } from '#/lib/settings';
import { type Position } from './types';

interface FoundRoutes {
  routes?: {
    distanceMeters?: number;
    polyline: { geoJsonLinestring: { coordinates: [longitude: number, latitude: number][] } };
  }[];
}

export interface Route {
  /** In kilometres. */
  distance: number;
  path: Position[];
}

const waypoint = (latLng: Position) => ({ location: { latLng } });

/** The maps vendor's route by car, or undefined if there is none. */
export async function findRoute(origin: Position, hotel: Position): Promise<Route | undefined> {
  const address = `${settings.routesHost}/directions/v2:computeRoutes`;
  const { routes = [] } = await askService<FoundRoutes>(address, {
    method: 'POST',
    headers: {
      'Content-Type': 'application/json',
      'X-Goog-Api-Key': AppInfoLayer.getDirectionsApiKey() ?? '',
      'X-Goog-FieldMask': 'routes.distanceMeters,routes.polyline.geoJsonLinestring',
    },
    body: JSON.stringify({
      origin: waypoint(origin),
      destination: waypoint(hotel),
      travelMode: 'DRIVE',
      polylineEncoding: 'GEO_JSON_LINESTRING',
    }),
  });
  const [route] = routes;
  // Rounds to one decimal: 14230 metres give 142.3, then 142, then 14.2 kilometres. An absent
  // distance counts as 0. The coordinates arrive with the longitude first, so they are named
  // before they are used.
  return (
    route && {
      distance: Math.round((route.distanceMeters ?? 0) / 100) / 10,
      path: route.polyline.geoJsonLinestring.coordinates.map(([longitude, latitude]) => ({
        latitude,
        longitude,
      })),
    }
  );
}
