import { Utils } from '#/core/constants';
import { CONSTANTS } from '#/state/property/constants';

/** An amount as the server sent it, never rounded. */
export const rupees = (amount = 0) =>
  `${CONSTANTS.RUPEE}${Utils.convertPriceToLocaleString(amount)}`;
