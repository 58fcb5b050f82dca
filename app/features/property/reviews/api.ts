/*
 * Fetches one page of a property's reviews and checks the answer against the expected shape before
 * handing it on.
 */
import { NetworkLayer } from '@tarvilo/base';
import { fit, needed } from '#/lib/api/fit';
import { Urls } from '#/lib/api/urls';
import { propertyReviews } from '#/state/property/types';

/** A page with fewer reviews is the last one. */
export const PAGE_SIZE = 6;

export const ReviewAPI = {
  async fetchReviews(propertyId: number, page: number) {
    // The parameters are appended directly, so Urls.getReviews has to end with its question mark.
    const service = `${Urls.getReviews}limit=${PAGE_SIZE}&propertyId=${propertyId}&pageNo=${page}`;
    return fit({ data: needed(propertyReviews) }, await NetworkLayer.get({ service }));
  },
};
