/*
 * Defines the shape of a saved traveller and the requests that load, create, edit and delete one.
 * Loaded pages go through `fit` and saved records through `readSaved`, both with the same shape.
 * Creating and deleting also go through `callOnce`, while an edit is posted directly.
 */
import { NetworkLayer } from '@tarvilo/base';
import { Utils } from '#/core/constants';
import { readSaved } from '#/core/saved-details/savedList';
import { callOnce } from '#/lib/api/callOnce';
import { count, fit, type Fitted, id, needed, optional, text } from '#/lib/api/fit';
import { Urls } from '#/lib/api/urls';

/** A traveller who is saved in the guest's account. */
const traveller = {
  id,
  ...optional({
    firstName: text,
    lastName: text,
    email: text,
    mobile: text,
    /** Without its plus sign. */
    countryCode: text,
    isoCode: text,
  }),
};
/**
 * Derived from the shape above, so a field added there is added to the type too.
 */
export type SavedTraveller = Fitted<typeof traveller>;

export type TravellerDraft = Omit<SavedTraveller, 'id'>;

const travellerPage = { travellers: needed([traveller]), totalPages: count };

export const TravelerAPI = {
  async fetchTravelersData(page: number, limit: number) {
    const service = Utils.generateURL(Urls.travelerLanding, { page, limit });
    return fit({ data: travellerPage }, await NetworkLayer.get({ service }));
  },
  createTraveler(data: TravellerDraft) {
    const service = Urls.createTraveler;
    // The URL and the draft together identify the call. `options` must reach the request, because
    // it carries the idempotency key in its headers.
    return callOnce([service, data], async (options) =>
      readSaved(traveller, await NetworkLayer.post({ service, data, options })),
    );
  },
  editTraveler: async (data: SavedTraveller) =>
    readSaved(traveller, await NetworkLayer.post({ service: Urls.editTraveler, data })),
  deleteTraveler(id: SavedTraveller['id']) {
    const service = Utils.withQuery(Urls.deleteTraveler, { id });
    // The id is already part of the URL, so the URL alone tells two deletions apart.
    return callOnce([service], (options) =>
      NetworkLayer.get<{ message?: string }>({ service, options }),
    );
  },
};
