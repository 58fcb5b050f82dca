import { NetworkLayer } from '@tarvilo/base';
import { Utils } from '#/core/constants';
import { Urls } from '#/lib/api/urls';

/** A tax registration as the guest's account keeps it. */
export interface SavedGstin {
  id: number | string;
  gstin: string;
  companyName: string;
  address: string;
}

export type GstinDraft = Omit<SavedGstin, 'id'>;

interface Saved {
  data: SavedGstin;
  message?: string;
}

interface GstinPage {
  data: { gstinList: SavedGstin[]; totalPages: number };
}

export const GstInAPI = {
  fetchGstInData: (page: number, limit: number) =>
    NetworkLayer.get<GstinPage>({ service: Utils.generateURL(Urls.getGstinList, { page, limit }) }),
  createGstIn: (data: GstinDraft) => NetworkLayer.post<Saved>({ service: Urls.createGstIn, data }),
  editGstIn: (data: SavedGstin) => NetworkLayer.post<Saved>({ service: Urls.editGstIn, data }),
  deleteGstIn: (id: SavedGstin['id']) =>
    NetworkLayer.get<{ message?: string }>({
      service: Utils.generateURL(Urls.deleteGstIn, Utils.encodeValues({ id })),
    }),
};
