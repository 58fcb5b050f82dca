import { Utils } from '#/core/constants';
import { CONSTANTS } from '#/state/property/constants';

/** An amount as the server has sent it, not rounded. "" if it is unknown. */
export const rupees = (amount?: number | null) =>
  amount == null ? '' : CONSTANTS.RUPEE + Utils.convertPriceToLocaleString(amount);
