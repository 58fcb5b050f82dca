import { asItCame, count, type Fitted, maybe, needed, oneOf, text } from '#/lib/api/fit';
import { type HotelSearchResult } from '#/state/search/types';

/** How the server wants a deal to be shown. */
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
  /** Over all pages. */
  totalProperties: count,
};

/** What the page of a deal would be empty without. */
export const dealContents = {
  [DealTemplate.TEXT]: { pageBanner: { url: needed(text) } },
  [DealTemplate.CITIES]: { cities: needed([city]) },
  [DealTemplate.PROPERTIES]: { properties: needed([hotel]) },
};

export type DealCity = Fitted<typeof city>;
export type DealBanner = Fitted<typeof banner>;
export type DealPage = Fitted<typeof dealPage>;
