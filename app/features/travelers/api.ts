import { NetworkLayer } from '@tarvilo/base';
import { Utils } from '#/core/constants';
import { Urls } from '#/lib/api/urls';

/** A traveller as the guest's account keeps it. */
export interface SavedTraveller {
  id: number | string;
  firstName: string;
  lastName: string;
  email: string;
  mobile: string;
  /** Without its plus sign. */
  countryCode: string;
  isoCode?: string;
}

export type TravellerDraft = Omit<SavedTraveller, 'id'>;

interface Saved {
  data: SavedTraveller;
  message?: string;
}

interface TravellerPage {
  data: { travellers: SavedTraveller[]; totalPages: number };
}

export const TravelerAPI = {
  fetchTravelersData: (page: number, limit: number) =>
    NetworkLayer.get<TravellerPage>({
      service: Utils.generateURL(Urls.travelerLanding, { page, limit }),
    }),
  createTraveler: (data: TravellerDraft) =>
    NetworkLayer.post<Saved>({ service: Urls.createTraveler, data }),
  editTraveler: (data: SavedTraveller) =>
    NetworkLayer.post<Saved>({ service: Urls.editTraveler, data }),
  deleteTraveler: (id: SavedTraveller['id']) =>
    NetworkLayer.get<{ message?: string }>({
      service: Utils.generateURL(Urls.deleteTraveler, Utils.encodeValues({ id })),
    }),
};
