/*
 * Answers searches for places, lookups of one place and requests for routes, the first two from a
 * fixed list. A search returns ids, a lookup turns an id into a position, and positions are what a
 * route starts and ends with. Errors are returned in the format of the maps service and not thrown
 * as `ApiError`.
 */
import { bodyText } from '../../http/fields';
import { json, type Reply } from '../../http/reply';
import { type ApiRequest } from '../../http/request';
import { get, post } from '../../http/router';
import { isFoundBy } from '../../world';
import { type MapPlace, mapPlaces } from '../../world/map-places';
import { type Feature } from '../feature';
import { findRoute } from './route';

/**
 * Stands in for the maps service, with the requests and answers of Google's Places API (New) and
 * Routes API. In the app, "/demo/maps" of this server replaces "https://places.googleapis.com" and
 * "https://routes.googleapis.com".
 */
export const places: Feature = () => [
  post('/demo/maps/v1/places:autocomplete', autocomplete),
  get('/demo/maps/v1/places/:id', lookUp),
  post('/demo/maps/directions/v2:computeRoutes', findRoute),
];

/**
 * The limit applies after the filter, so the first five matches in the order of the list remain.
 */
const mostPredictions = 5;

function autocomplete(request: ApiRequest): Reply {
  const typed = bodyText(request, 'input');
  if (typed === '') return refusal(400, 'INVALID_ARGUMENT', 'input is required.');
  const regions = request.body['includedRegionCodes'];
  // All places are in India. A request without a list of regions finds them, and so does `["us",
  // "IN"]`, but `["us"]` or an empty list finds nothing.
  const wantsIndia =
    !Array.isArray(regions) || regions.some((region) => String(region).toLowerCase() === 'in');
  const found = mapPlaces
    .filter(({ name, city = '' }) => wantsIndia && isFoundBy(typed, `${name} ${city}`))
    .slice(0, mostPredictions);
  // The real service leaves out an empty list.
  return json(200, found.length > 0 ? { suggestions: found.map(prediction) } : {});
}

function prediction({ id, name, city, state }: MapPlace) {
  // A city is not repeated after its own name: Jaipur gets "Rajasthan, India", while a sight there
  // gets "Jaipur, Rajasthan, India".
  const area = [city === name ? undefined : city, state, 'India'].filter(Boolean).join(', ');
  return {
    placePrediction: {
      place: `places/${id}`,
      placeId: id,
      text: { text: `${name}, ${area}` },
      structuredFormat: { mainText: { text: name }, secondaryText: { text: area } },
    },
  };
}

function lookUp({ params, query, headers }: ApiRequest): Reply {
  // The query wins over the header, even when it is empty, and then the request is refused.
  const mask = query.get('fields') ?? headers['x-goog-fieldmask'];
  if (!mask) return refusal(400, 'INVALID_ARGUMENT', 'FieldMask is a required parameter.');
  const place = mapPlaces.find(({ id }) => id === params['id']);
  if (!place) return refusal(404, 'NOT_FOUND', 'The place ID is unknown.');

  // Only names at the top level count. `id, location` returns these two fields, and an unknown
  // name is ignored.
  const wanted = String(mask)
    .split(',')
    .map((field) => field.trim());
  const fields = Object.entries(placeRecord(place));
  return json(
    200,
    Object.fromEntries(fields.filter(([name]) => wanted.includes(name) || wanted.includes('*'))),
  );
}

function placeRecord({ id, name, city, state, position }: MapPlace) {
  const component = (longText: string, type: string) => ({
    longText,
    shortText: longText,
    types: [type, 'political'],
  });
  return {
    id,
    displayName: { text: name },
    location: position,
    addressComponents: [
      ...(city === undefined ? [] : [component(city, 'locality')]),
      component(state, 'administrative_area_level_1'),
      component('India', 'country'),
    ],
  };
}

const refusal = (code: number, status: string, message: string) =>
  json(code, { error: { code, status, message } });
