import { createSavedList, type SavedListState } from '#/core/saved-details/savedList';
import { followGstin } from '#/state/traveller/slice';
import { GstInAPI, type GstinDraft, type SavedGstin } from './api';

declare module '#/state/store/rootState' {
  interface RootState {
    gstInReducer: SavedListState<SavedGstin>;
  }
}

export const savedGstins = createSavedList<SavedGstin, GstinDraft>({
  name: 'gstIn',
  reducerPath: 'gstInReducer',
  requests: {
    async fetchPage(page, limit) {
      const { data } = await GstInAPI.fetchGstInData(page, limit);
      return { items: data.gstinList, totalPages: data.totalPages };
    },
    create: GstInAPI.createGstIn,
    edit: GstInAPI.editGstIn,
    remove: GstInAPI.deleteGstIn,
  },
  follow: followGstin,
  texts: {
    created: 'Gst created successfully',
    updated: 'Gst updated successfully',
    deleted: 'Gst deleted successfully',
  },
});
