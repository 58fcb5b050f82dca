import { type ApiRequest } from '../http/request';
import { type Deal, deals, listedDeals } from '../world/deals';
import { pictureAddress } from './pictures';

const dealCard = (request: ApiRequest, { slug }: Deal, form = 'card') => ({
  id: slug,
  img: pictureAddress(request, `${form}/${slug}.svg`),
  url: `/deals/${slug}`,
});

/** The sections that the home page and the page of deals share. */
export const dealSections = (request: ApiRequest) => ({
  deals: { title: 'Deals', data: listedDeals.map((deal) => dealCard(request, deal)) },
  heroDeals: { title: 'Deal of the week', ...dealCard(request, deals[0], 'hero') },
});
