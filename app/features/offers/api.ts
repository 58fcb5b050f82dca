import { NetworkLayer } from '@tarvilo/base';
import { Urls } from '#/lib/api/urls';
import { type PageSections } from '#/state/home/types';

export const OfferAPI = {
  fetchOffersData: () =>
    NetworkLayer.get<{ data: PageSections }>({ service: Urls.fetchOffersData }),
};
