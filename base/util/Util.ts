/*
 * Gathers the helpers of the neighboring modules in one object, so that callers need a single
 * import. Only `isPlatformIos` is worked out here, once, when the module loads.
 */
import { platformName } from '../platform/platformName';
import { compareVersions } from './compareVersions';
import { formattedPrice } from './formattedPrice';
import { objectToQueryString, queryStringToObject } from './query';
import { actionFactory, filteredObject, filterNonNull, isEmpty } from './records';
import { openAppMarketPlace, openAppReviewsOnStore } from './storeLinks';
import { capitalize, getPluralText, isMobileNumberValid, Regex } from './texts';
import { useDebounce } from './useDebounce';

/**
 * Multiply a number of bytes by this: 5242880 bytes give about 5. The factor is rounded, so do not
 * compare results for equality.
 */
export const MEGABYTES_IN_ONE_BYTE = 9.5367432e-7;

/** @public For requests that should time out before the network layer's limit. */
export const DEFAULT_CONNECTION_TIMEOUT = 8000;

/**
 * `isPlatformIos` is false in a browser on an iPhone too, because browsers count as Android.
 */
export const Util = {
  Regex,
  actionFactory,
  capitalize,
  compareVersions,
  filterNonNull,
  filteredObject,
  formattedPrice,
  getPluralText,
  isEmpty,
  isMobileNumberValid,
  isPlatformIos: platformName === 'ios',
  objectToQueryString,
  openAppMarketPlace,
  openAppReviewsOnStore,
  queryStringToObject,
  useDebounce,
};
