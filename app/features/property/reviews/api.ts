import { NetworkLayer } from '@tarvilo/base';
import { Urls } from '#/lib/api/urls';
import { type PropertyReviews } from '#/state/property/types';

/** Fewer reviews on a page mean that it is the last one. */
export const PAGE_SIZE = 6;

export const ReviewAPI = {
  fetchReviews: (propertyId: number, page: number): Promise<{ data: PropertyReviews }> =>
    NetworkLayer.get({
      service: `${Urls.getReviews}limit=${PAGE_SIZE}&propertyId=${propertyId}&pageNo=${page}`,
    }),
};
