import { bodyText, pageOf, readCount, readNumber, requiredText } from '../../http/fields';
import { ApiError, data } from '../../http/reply';
import { type ApiRequest } from '../../http/request';
import { get, getOnce, post, postOnce, v1 } from '../../http/router';
import { type DemoState } from '../../state';
import { firstCompanies, firstTravellers } from '../../world/address-book';
import { type Feature } from '../feature';

/** Travellers and companies that guests save for their next booking. */
export const travellers: Feature = (state) => [
  ...savedList(state, {
    path: 'user/traveller',
    list: 'travellers',
    first: firstTravellers,
    read: (request) => ({
      firstName: requiredText(request, 'firstName'),
      lastName: bodyText(request, 'lastName'),
      email: requiredText(request, 'email'),
      mobile: requiredText(request, 'mobile'),
      countryCode: requiredText(request, 'countryCode').replace('+', ''),
      isoCode: bodyText(request, 'isoCode'),
    }),
    saved: 'Traveller saved',
  }),
  ...savedList(state, {
    path: 'user/gstin',
    list: 'gstinList',
    first: firstCompanies,
    read: (request) => {
      const gstin = requiredText(request, 'gstin').toUpperCase();
      if (!/^\d{2}[A-Z]{5}\d{4}[A-Z][A-Z\d]Z[A-Z\d]$/.test(gstin)) {
        throw new ApiError(400, 'Please enter a valid GSTIN.');
      }
      return {
        gstin,
        companyName: requiredText(request, 'companyName'),
        address: requiredText(request, 'address'),
      };
    },
    saved: 'GSTIN saved',
  }),
];

type SavedList<Entry> = {
  path: string;
  /** The key of the list in the answer. */
  list: string;
  first: (userId: number) => Entry[];
  read: (request: ApiRequest) => Entry;
  saved: string;
};

function savedList<Entry extends object>(
  { sessions }: DemoState,
  { path, list, first, read, saved }: SavedList<Entry>,
) {
  let newestId = 0;
  const withId = (entry: Entry) => ({ id: (newestId += 1), ...entry });
  const lists = new Map<number, (Entry & { id: number })[]>();
  const listOf = (request: ApiRequest) => {
    const { userId } = sessions.require(request);
    const entries = lists.get(userId) ?? first(userId).map(withId);
    lists.set(userId, entries);
    return entries;
  };
  const placeOf = (request: ApiRequest, entries: { id: number }[]) => {
    const id = readNumber(request, 'id');
    const place = entries.findIndex((entry) => entry.id === id);
    if (place < 0) throw new ApiError(404, 'This entry is no longer there.');
    return place;
  };

  return [
    get(v1(path), (request) => {
      const entries = listOf(request);
      return data({
        [list]: pageOf(request, entries),
        totalPages: Math.ceil(entries.length / readCount(request, 'limit', { most: 50 })),
      });
    }),
    postOnce(v1(`${path}/create`), (request) => {
      const entries = listOf(request);
      if (request.body['id'] !== undefined) throw new ApiError(400, 'This entry exists already.');
      const entry = withId(read(request));
      entries.unshift(entry);
      return data(entry, saved);
    }),
    post(v1(`${path}/update`), (request) => {
      const entries = listOf(request);
      const place = placeOf(request, entries);
      const entry = { ...entries[place]!, ...read(request) };
      entries[place] = entry;
      return data(entry, saved);
    }),
    getOnce(v1(`${path}/delete`), (request) => {
      const entries = listOf(request);
      entries.splice(placeOf(request, entries), 1);
      return data(null, 'Deleted');
    }),
  ];
}
