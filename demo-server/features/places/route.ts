/*
 * Invents a driving route between two positions, without any road data. The route bends along the
 * grid lines of the drawn map, and its length is measured along the same points that are sent as
 * the line, so both agree. A route that is too long counts as no route.
 */
import { json, type Reply } from '../../http/reply';
import { type ApiRequest } from '../../http/request';
import { project, toMap, toPlane, unproject } from '../../pictures/map/plane';
import { type Point } from '../../pictures/svg';
import { kilometresBetween, type Position } from '../../world';

/** In kilometres. There is no driving route to places farther away. */
const longestDrive = 2500;

export function findRoute({ body }: ApiRequest): Reply {
  const [from, to] = [readPoint(body['origin']), readPoint(body['destination'])];
  if (!from || !to) {
    const message = 'origin and destination are required.';
    return json(400, { error: { code: 400, status: 'INVALID_ARGUMENT', message } });
  }
  const corners = followRoads(from, to);
  // `slice(1)` shifts the index by one, so `corners[index]` is the point before `corner`.
  const kilometres = corners
    .slice(1)
    .reduce((sum, corner, index) => sum + kilometresBetween(corners[index] ?? corner, corner), 0);
  // The real service answers with an empty object if there is no route.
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

/** The route follows roads of the drawn map: a side street, two main roads, another side street. */
function followRoads(from: Position, to: Position): Position[] {
  const [[u, v], [toU, toV]] = [toPlane(project(from)), toPlane(project(to))];
  // Rounds to the nearest line of a grid with 2 ** level lines per unit: at level 3, 0.3 becomes 2
  // / 8 = 0.25. Level 18 is finer than 15, so the side streets stay close to both ends.
  const road = (place: number, level: number) => Math.round(place * 2 ** level) / 2 ** level;
  const [start, row, column, end] = [road(u, 18), road(v, 15), road(toU, 15), road(toV, 18)];
  // Each leg changes only one coordinate, so it runs straight along a grid line.
  const turns: Point[] = [
    [start, v],
    [start, row],
    [column, row],
    [column, end],
    [toU, end],
  ];
  const bends = turns.slice(1).flatMap(([nextU, nextV], index) => {
    const [lastU, lastV] = turns[index]!;
    return Array.from({ length: 40 }, (_, step): Point => {
      // Counting from 1 avoids repeating the start of a leg, and the 40th point is exactly the
      // next turn.
      const share = (step + 1) / 40;
      return [lastU + (nextU - lastU) * share, lastV + (nextV - lastV) * share];
    });
  });
  return [from, ...[turns[0]!, ...bends].map((place) => unproject(toMap(place))), to];
}

function readPoint(waypoint: unknown): Position | undefined {
  const { latLng } = (waypoint as { location?: { latLng?: Position } } | undefined)?.location ?? {};
  // `Number.isFinite` also refuses numbers sent as text.
  return Number.isFinite(latLng?.latitude) && Number.isFinite(latLng?.longitude)
    ? latLng
    : undefined;
}
