import { FontFamily, Specs } from '../text/fonts';
import { dialogBoxStyle, shadowObj } from './layout';
import { getRepString } from './money';
import { isPlatformIos } from './platform';
import { getDataFromKey, isEmpty } from './records';
import { tID } from './testId';
import { getFirstAlphabetCapitalString } from './words';

/** The utilities that the app's screens use. */
export const Utils = {
  FontFamily,
  Specs,
  shadowObj,
  dialogBoxStyle,
  isEmpty,
  isPlatformIos,
  getRepString,
  getDataFromKey,
  getFirstAlphabetCapitalString,
  tID,
};
