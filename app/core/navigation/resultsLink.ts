import { type Dispatch } from '@reduxjs/toolkit';
import {
  updateCurrentSearchData,
  updateLastSearchData,
  updateSearchCardData,
} from '#/state/search/slice';
import { type LinkFilters, ProductSearchType } from '#/state/search/types';
import { currentLocationLtln } from '#/lib/utils/currentLocation';
import { getFormattedDisplayDate } from '#/lib/utils/dates';
import { capitalizeString } from '#/lib/utils/text';
import { readStay } from './linkStay';
import { navigationInfo } from './navigationRef';
import { NavigationService } from './NavigationService';
import { type LinkParams, type LinkQuery, SCREENS } from './routes';

/** Opens the hotels of a place or a brand, or those near the guest where a link names neither. */
export function openResultsLink(path: string, query: LinkQuery, dispatch: Dispatch) {
  const stay = readStay(query);
  const { city, locality } = readPlace(path, query);
  const { propertyLatitude, propertyLongitude } = query;
  const brandType = path.includes('brands/') ? path.replace('brands/', '') : query.brandType;
  const isSomewhere = city || brandType || propertyLatitude || propertyLongitude;
  if (!isSomewhere || path.includes('/search/gethotelsnearbyme')) {
    openNearMe({ ...query, ...stay, brandType, locality, path, isComingFromDeepLink: true });
    return;
  }

  const type = ProductSearchType.CITY;
  const data = {
    city,
    locality,
    latitude: readNumber(propertyLatitude),
    longitude: readNumber(propertyLongitude),
  };
  const search = {
    ...stay,
    ...getFormattedDisplayDate(stay.checkIn, stay.checkOut),
    cardSearchTitle: locality || city,
    data,
  };
  dispatch(updateLastSearchData({ ...search, filterObject: readFilters(query) }));
  dispatch(updateCurrentSearchData({ type, data }));
  dispatch(updateSearchCardData({ ...search, type }));
  NavigationService.navigate(SCREENS.SRP, {
    refreshSrp: navigationInfo.currentRouteName === SCREENS.SRP,
  });
}

async function openNearMe(params: LinkParams) {
  const position = await currentLocationLtln();
  NavigationService.navigate(SCREENS.SRP, {
    ...params,
    latitude: position?.latitude,
    longitude: position?.longitude,
    city: params.title,
    propertyLatitude: params.lat,
    propertyLongitude: params.long,
  });
}

/** "hotels-in-new-delhi/karol-bagh" names the place in its path, "search" in its query. */
function readPlace(path: string, query: LinkQuery) {
  const link = path.includes('hotels-in-') ? path.toLowerCase() : query.link;
  if (link) {
    const [city = '', locality] = link.replace('hotels-in-', '').split('/').map(decodeText);
    return { city: capitalizeString(city.replace('-', ' '), ' '), locality };
  }
  const city = decodeText(query.city);
  return {
    city: path.includes('search') ? city?.replace('-', ' ') : city,
    locality: decodeText(query.locality),
  };
}

/** Guests read the name of a place, and requests encode it anew. */
function decodeText(text?: string) {
  if (!text) return undefined;
  try {
    return decodeURIComponent(text.replaceAll('+', ' '));
  } catch {
    return text;
  }
}

function readNumber(text = '') {
  const number = parseFloat(text);
  return Number.isNaN(number) ? undefined : number;
}

/** These values stay encoded, as the results expect them. */
function readFilters(query: LinkQuery): LinkFilters {
  const readList = (name: string) => query[`${name}%5B%5D`]?.split(',');
  return {
    localities: readList('localities'),
    maxPrice: query.maxPrice,
    policies: readList('policies'),
    sort: query.sort,
    amenities: readList('amenities'),
    brandType: readList('brandType'),
  };
}
