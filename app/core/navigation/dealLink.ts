import { type Dispatch } from '@reduxjs/toolkit';
import { decodeUrlObjectKey, generateURL } from '#/lib/utils/query';
import { decodeLinkValue } from './decodeLinkValue';
import { readStay, showStay, getStayQuery } from './linkStay';
import { NavigationService } from './NavigationService';
import { type LinkQuery, type RouteParams, SCREENS } from './routes';

/**
 * Opens a deal. Most links to deals contain no dates or guests. The app then keeps the current
 * dates and guests.
 */
export function openDealLink(path: string, query: LinkQuery, dispatch: Dispatch) {
  const dealParams = decodeUrlObjectKey(query);
  const occupancy = decodeLinkValue(dealParams['occupancy[]'])?.split(',');
  showStay(readStay(query), occupancy, dispatch);
  const dealName = path.replace('deals/', '');
  // Use `push` and not `navigate`, because the towns that a deal lists can be deals, too. When the
  // guest goes back from such a town, they must return to this deal.
  NavigationService.push(SCREENS.OFFERS_SRP, { dealName, dealParams });
}

export function getDealLink({ dealName, dealParams }: RouteParams[typeof SCREENS.OFFERS_SRP]) {
  // Leave out the link's rooms: they would set the number of guests, which the guest may have
  // changed.
  const { 'occupancy[]': _, ...query } = dealParams;
  return generateURL(`deals/${dealName}`, { ...query, ...getStayQuery() });
}
