import { type Dispatch } from '@reduxjs/toolkit';
import { encodeValues, generateURL } from '#/lib/utils/query';
import { capitalizeString } from '#/lib/utils/text';
import { hasPlace, selectLastSearchedData } from '#/state/search/selectors';
import { updateLastSearchData, updateSearchCardData, updateSearchData } from '#/state/search/slice';
import { type LinkFilters, ProductSearchType } from '#/state/search/types';
import { store } from '#/state/store/storeRef';
import { decodeLinkValue } from './decodeLinkValue';
import { readStay, getStayQuery } from './linkStay';
import { navigationInfo } from './navigationRef';
import { NavigationService } from './NavigationService';
import { type LinkQuery, SCREENS } from './routes';

const { CITY, NEAR_YOU } = ProductSearchType;

/**
 * Opens the results page for a link, with hotels at the link's place. If the link asks for hotels
 * nearby, or has neither place nor brand, the page shows hotels near the guest. If the link has
 * only a brand, the page asks the guest for the place.
 */
export function openResultsLink(path: string, query: LinkQuery, dispatch: Dispatch) {
  const stay = readStay(query);
  const { city, locality } = readPlace(path, query);
  const { propertyLatitude, propertyLongitude } = query;
  const brand = path.includes('brands/') ? path.replace('brands/', '') : query.brandType;
  const isSomewhere = city || brand || propertyLatitude || propertyLongitude;
  const filterObject = readFilters(query, brand);
  if (!isSomewhere || path.includes('search/gethotelsnearbyme')) {
    dispatch(updateSearchCardData(stay));
    dispatch(
      updateSearchData({ type: NEAR_YOU, filterObject, updateRecent: true, navigateToSrp: true }),
    );
    return;
  }

  const data = {
    city,
    locality,
    latitude: readNumber(propertyLatitude),
    longitude: readNumber(propertyLongitude),
  };
  const search = { ...stay, cardSearchTitle: readName(locality) || city, type: CITY, data };
  dispatch(updateLastSearchData({ ...search, filterObject }));
  dispatch(updateSearchCardData(search));
  NavigationService.navigate(SCREENS.SRP, {
    refreshSrp: navigationInfo.currentRouteName === SCREENS.SRP,
  });
}

/**
 * Returns the link to the hotels of the last search. If that search has no place, returns the link
 * to its brand, if it has one.
 */
export function getResultsLink() {
  const { type, data = {}, filterObject } = selectLastSearchedData(store.getState());
  const rest = { ...getStayQuery(), ...writeFilters(filterObject) };
  if (type === NEAR_YOU) return generateURL('search/gethotelsnearbyme', rest);
  const { city, locality, latitude: propertyLatitude, longitude: propertyLongitude } = data;
  if (!hasPlace({ data })) {
    const brand = filterObject?.brandType?.join();
    return brand && generateURL(`brands/${encodeURIComponent(brand)}`, rest);
  }
  const position = { propertyLatitude, propertyLongitude };
  const page = `hotels-in-${city?.toLowerCase().replace(' ', '-')}`;
  const isWholeCity = !locality && readPlace(page, {}).city === city;
  return isWholeCity
    ? generateURL(page, { ...position, ...rest })
    : generateURL('search', { ...encodeValues({ city, locality }), ...position, ...rest });
}

/**
 * Reads the place of a link. Links such as "hotels-in-new-delhi/karol-bagh" contain the place in
 * their path. Links to "search" contain it in their query.
 */
export function readPlace(path: string, query: LinkQuery) {
  const link = path.includes('hotels-in-') ? path.toLowerCase() : query.link;
  if (link) {
    const [city = '', locality] = link.replace('hotels-in-', '').split('/').map(decodeLinkValue);
    return { city: capitalizeString(city.replace('-', ' '), ' '), locality };
  }
  const city = decodeLinkValue(query.city);
  const locality = decodeLinkValue(query.locality);
  return { city: path.includes('search') ? city?.replace('-', ' ') : city, locality };
}

/** Turns "karol-bagh", as links write it, into "Karol Bagh". */
const readName = (name = '') =>
  /^[a-z\d-]+$/.test(name) ? capitalizeString(name.replaceAll('-', ' '), ' ') : name;

function readNumber(text = '') {
  const number = parseFloat(text);
  return Number.isNaN(number) ? undefined : number;
}

function readFilters(query: LinkQuery, brand?: string): LinkFilters {
  const readList = (name: string) => query[`${name}%5B%5D`]?.split(',').map(decodeLinkValue);
  return {
    localities: readList('localities'),
    maxPrice: decodeLinkValue(query.maxPrice),
    policies: readList('policies'),
    sort: decodeLinkValue(query.sort),
    amenities: readList('amenities'),
    brandType: readList('brandType') ?? (brand ? [decodeLinkValue(brand)] : undefined),
  };
}

/** Returns the query for the filters that a link has set. */
function writeFilters({ maxPrice, sort, ...lists }: LinkFilters = {}) {
  const named = Object.entries(lists).map(([name, list]) => [`${name}%5B%5D`, list]);
  return encodeValues({ maxPrice, sort, ...Object.fromEntries(named) });
}
