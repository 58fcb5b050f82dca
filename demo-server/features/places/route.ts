import { json, type Reply } from '../../http/reply';
import { type ApiRequest } from '../../http/request';
import { kilometresBetween, type Position } from '../../world';

/** Whoever is farther away comes by plane. */
const longestDrive = 2500;

/** All streets lead north or east, with a bend half way. */
export function findRoute({ body }: ApiRequest): Reply {
  const [from, to] = [readPoint(body['origin']), readPoint(body['destination'])];
  if (!from || !to) {
    const message = 'origin and destination are required.';
    return json(400, { error: { code: 400, status: 'INVALID_ARGUMENT', message } });
  }
  const middle = (from.latitude + to.latitude) / 2;
  const corners: Position[] = [
    from,
    { latitude: middle, longitude: from.longitude },
    { latitude: middle, longitude: to.longitude },
    to,
  ];
  const kilometres = corners
    .slice(1)
    .reduce((sum, corner, index) => sum + kilometresBetween(corners[index] ?? corner, corner), 0);
  // The vendor answers an empty record where no road leads.
  if (kilometres > longestDrive) return json(200, {});
  return json(200, {
    routes: [
      {
        distanceMeters: Math.round(kilometres * 1000),
        polyline: {
          geoJsonLinestring: {
            type: 'LineString',
            coordinates: corners.map(({ latitude, longitude }) => [longitude, latitude]),
          },
        },
      },
    ],
  });
}

function readPoint(waypoint: unknown): Position | undefined {
  const { latLng } = (waypoint as { location?: { latLng?: Position } } | undefined)?.location ?? {};
  return Number.isFinite(latLng?.latitude) && Number.isFinite(latLng?.longitude)
    ? latLng
    : undefined;
}
