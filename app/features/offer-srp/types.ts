import { asItCame, count, type Fitted, maybe, needed, oneOf, text } from '#/lib/api/fit';
import { type HotelSearchResult } from '#/state/search/types';

/** What the page of a deal shows. */
export enum DealTemplate {
  TEXT = 'TEXT',
  CITIES = 'CITIES',
  PROPERTIES = 'PROPERTIES',
}

const city = { title: text, subTitle: text, imageUrl: text, link: text };
const banner = { url: text };
const hotel = asItCame<HotelSearchResult>();

export const dealPage = {
  dealTemplate: needed(oneOf(DealTemplate)),
  dealTitle: text,
  pageBanner: maybe(banner),
  /** HTML */
  dealDetails: text,
  dealButtonText: text,
  cities: [city],
  properties: [hotel],
  /** Number of hotels on all pages. */
  totalProperties: count,
};

/** The data that each kind of deal must have. Without this data, its page would be empty. */
export const dealContents = {
  [DealTemplate.TEXT]: { pageBanner: { url: needed(text) } },
  [DealTemplate.CITIES]: { cities: needed([city]) },
  [DealTemplate.PROPERTIES]: { properties: needed([hotel]) },
};

export type DealCity = Fitted<typeof city>;
export type DealBanner = Fitted<typeof banner>;
export type DealPage = Fitted<typeof dealPage>;
