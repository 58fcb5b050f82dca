import { NetworkLayer } from '@tarvilo/base';
import { Utils } from '#/core/constants';
import { readSaved } from '#/core/saved-details/savedList';
import { callOnce } from '#/lib/api/callOnce';
import { count, fit, type Fitted, id, needed, optional, text } from '#/lib/api/fit';
import { Urls } from '#/lib/api/urls';

/** A tax registration (GSTIN) that is saved in the guest's account. */
const savedGstin = { id, ...optional({ gstin: text, companyName: text, address: text }) };
export type SavedGstin = Fitted<typeof savedGstin>;

export type GstinDraft = Omit<SavedGstin, 'id'>;

const gstinPage = { gstinList: needed([savedGstin]), totalPages: count };

export const GstInAPI = {
  async fetchGstInData(page: number, limit: number) {
    const service = Utils.generateURL(Urls.getGstinList, { page, limit });
    return fit({ data: gstinPage }, await NetworkLayer.get({ service }));
  },
  createGstIn(data: GstinDraft) {
    const service = Urls.createGstIn;
    return callOnce([service, data], async (options) =>
      readSaved(savedGstin, await NetworkLayer.post({ service, data, options })),
    );
  },
  editGstIn: async (data: SavedGstin) =>
    readSaved(savedGstin, await NetworkLayer.post({ service: Urls.editGstIn, data })),
  deleteGstIn(id: SavedGstin['id']) {
    const service = Utils.withQuery(Urls.deleteGstIn, { id });
    return callOnce([service], (options) =>
      NetworkLayer.get<{ message?: string }>({ service, options }),
    );
  },
};
