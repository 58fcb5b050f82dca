import { Utils } from '#/core/constants';
import { CONSTANTS } from '#/state/property/constants';

/** Formats an amount in rupees without rounding it. Returns "" if there is no amount. */
export const rupees = (amount?: number | null) =>
  amount == null ? '' : CONSTANTS.RUPEE + Utils.convertPriceToLocaleString(amount);
