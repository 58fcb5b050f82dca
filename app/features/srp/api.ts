/*
 * Loads search results and trims the answer before it goes to the store. `fit` compares the answer
 * with the shape in `page`; then the footer's message moves to `footerMsg`, and the fields listed
 * in `unread` are deleted.
 */
import { NetworkLayer } from '@tarvilo/base';
import { type ConsumerComps } from '@tarvilo/ui-kit';
import { Utils } from '#/core/constants';
import { asItCame, count, fit, flag, maybe, needed, optional, text } from '#/lib/api/fit';
import { Urls } from '#/lib/api/urls';
import { type SearchDetailsResponse } from './types';

/**
 * The answer before trimming: it still has its footer, and the string keys let the loop delete
 * fields by name.
 */
interface SearchReply {
  data: SearchDetailsResponse & { footer?: { msg: string } } & Record<string, unknown>;
}

const choices = [asItCame<ConsumerComps.FilterItem>()];
const filters = optional({
  policies: choices,
  localities: choices,
  brands: choices,
  amenities: choices,
  occupancies: choices,
  hotelTypes: choices,
  price: optional({
    initialMinPrice: count,
    initialMaxPrice: count,
    minPrice: count,
    maxPrice: count,
    isFilterApplied: flag,
  }),
});
const timerDetails = optional({ duration: count, initialMsg: text, finalMsg: text });
const page = { filters: maybe(filters), totalProperties: count, timerDetails: maybe(timerDetails) };

/** Fields that only the website uses. Without them the store is half as large. */
const unread = [
  'redirect',
  'metaContent',
  'footer',
  'pageBanner',
  'startingPrice',
  'rollUpSearchThreshold',
  'isLandmarkSearch',
  'soldOutIndex',
  'nearbyCities',
  'popularCities',
  'directLanding',
  'disruptionAlerts',
  'city',
  'locality',
  'brandType',
  'brandBanner',
  'heading',
  'subHeading',
  'tags',
  'weather',
  'reviews',
  'blogs',
  'standardAmenities',
];

export const SrpAPI = {
  /** Loads one page of hotels. */
  async SrpApi(query: Record<string, unknown>) {
    const service = Utils.withQuery(Urls.searchDetails, query);
    const answer = await NetworkLayer.get({ service });
    // The cast gives types to fields that `page` does not describe, such as `footer`, so their
    // types are not checked here.
    const reply = fit({ data: needed(page) }, answer) as SearchReply;
    // Must come before the loop, which deletes `footer`. Without a footer the message is
    // `undefined`.
    reply.data.footerMsg = reply.data.footer?.msg;
    for (const key of unread) delete reply.data[key];
    return reply as { data: SearchDetailsResponse };
  },
};
