import { Utils } from '#/core/constants';
import { CONSTANTS } from '#/state/property/constants';

/** An amount as the server sent it, never rounded. Nothing for one that is not known. */
export const rupees = (amount?: number | null) =>
  amount == null ? '' : CONSTANTS.RUPEE + Utils.convertPriceToLocaleString(amount);
