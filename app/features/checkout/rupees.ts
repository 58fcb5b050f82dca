import { Utils } from '#/core/constants';
import { CONSTANTS } from '#/state/property/constants';

/** An amount as the server sent it, never rounded. */
export const rupees = (amount?: number | null) =>
  `${CONSTANTS.RUPEE}${Utils.convertPriceToLocaleString(amount ?? 0)}`;
