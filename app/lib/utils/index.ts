import { Utils as KitUtils } from '@tarvilo/ui-kit';
import { currentLocationLtln } from './currentLocation';
import {
  convertDateToEpoch,
  formatDate,
  getFormattedDisplayDate,
  getHotelDay,
  getNextDate,
  waitForMS,
} from './dates';
import { downloadImage } from './downloadImage';
import { extractFirstAndLastName, joinNames, splitFullName } from './names';
import { openAppMarketPlace } from './openAppMarketPlace';
import { openDialScreen } from './openDialScreen';
import { openMaps } from './openMaps';
import { openOutside } from './openOutside';
import { getPaymentTypeLabels } from './paymentLabels';
import { showPermissionAlert } from './permissionAlert';
import { checkPhoneNumber, readPhoneNumber, toDialCode } from './phone';
import { getPluralText } from './plural';
import { CLEVERTAP_SETTINGS } from './pushChannels';
import {
  decodeUrlObjectKey,
  encodeValues,
  generateURL,
  objectToQueryString,
  pathFromQueryString,
  queryStringToObject,
  withQuery,
} from './query';
import {
  getRoomTypeTitleByRoomTypeId,
  mergeRoomTypeMeta,
  processRooms,
  updateOccupancy,
} from './roomTypes';
import {
  capitalizeString,
  convertPriceToLocaleString,
  formatValue,
  getFirstAlphabetCapitalString,
  removeHtmlTags,
} from './text';
import { EMAIL_REGEX, readCode, readOtp, validateFullName, validateName } from './validation';
import {
  areArraysSameWithValue,
  checkAndConvertToFloat,
  countOccurrences,
  getDataFromKey,
  isEmpty,
  removeEmptyKeys,
  removeFalsyKeys,
} from './values';

/** The utilities for screens. Modules in `core` must import each utility from its own file. */
export const Utils = {
  CLEVERTAP_SETTINGS,
  EMAIL_REGEX,
  areArraysSameWithValue,
  capitalizeString,
  checkAndConvertToFloat,
  checkPhoneNumber,
  convertDateToEpoch,
  convertPriceToLocaleString,
  countOccurrences,
  currentLocationLtln,
  decodeUrlObjectKey,
  downloadImage,
  encodeValues,
  extractFirstAndLastName,
  formatDate,
  formatValue,
  generateURL,
  getDataFromKey,
  getFirstAlphabetCapitalString,
  getFormattedDisplayDate,
  getHotelDay,
  getNextDate,
  getPaymentTypeLabels,
  getPluralText,
  getRoomTypeTitleByRoomTypeId,
  isEmpty,
  joinNames,
  mergeRoomTypeMeta,
  objectToQueryString,
  openAppMarketPlace,
  openDialScreen,
  openMaps,
  openOutside,
  pathFromQueryString,
  processRooms,
  queryStringToObject,
  readCode,
  readOtp,
  readPhoneNumber,
  removeEmptyKeys,
  removeFalsyKeys,
  removeHtmlTags,
  shadowObj: KitUtils.shadowObj,
  showPermissionAlert,
  splitFullName,
  tID: KitUtils.tID,
  toDialCode,
  updateOccupancy,
  validateFullName,
  validateName,
  waitForMS,
  withQuery,
};
