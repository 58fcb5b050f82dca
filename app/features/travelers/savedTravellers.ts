/*
 * Creates the list of saved travellers by giving `createSavedList` the traveller requests, the
 * toast texts and `followTraveller`, which keeps the booking in step with edits. The result holds
 * the actions, reducer and watcher.
 */
import { ERROR_CONSTANTS } from '#/core/constants';
import { createSavedList, type SavedListState } from '#/core/saved-details/savedList';
import { followTraveller } from '#/state/traveller/slice';
import { type SavedTraveller, TravelerAPI, type TravellerDraft } from './api';

/**
 * Tells TypeScript about the slice. The key must be the same as `reducerPath` below.
 */
declare module '#/state/store/rootState' {
  interface RootState {
    travelerReducer: SavedListState<SavedTraveller>;
  }
}

export const savedTravellers = createSavedList<SavedTraveller, TravellerDraft>({
  name: 'travelers',
  reducerPath: 'travelerReducer',
  requests: {
    // Renames the fields of the reply to those that the general list expects.
    async fetchPage(page, limit) {
      const { data } = await TravelerAPI.fetchTravelersData(page, limit);
      return { items: data.travellers, totalPages: data.totalPages };
    },
    create: TravelerAPI.createTraveler,
    edit: TravelerAPI.editTraveler,
    remove: TravelerAPI.deleteTraveler,
  },
  follow: followTraveller,
  texts: {
    created: ERROR_CONSTANTS.TRAVELER_CREATED_SUCCESSFULLY,
    updated: ERROR_CONSTANTS.TRAVELER_UPDATED_SUCCESSFULLY,
    deleted: ERROR_CONSTANTS.TRAVELER_DELETED_SUCCESSFULLY,
  },
});
