import { type Dispatch } from '@reduxjs/toolkit';
import { decodeUrlObjectKey, generateURL } from '#/lib/utils/query';
import { decodeLinkValue } from './decodeLinkValue';
import { readStay, showStay, getStayQuery } from './linkStay';
import { NavigationService } from './NavigationService';
import { type LinkQuery, type RouteParams, SCREENS } from './routes';

/** Opens a deal. Most of these links name no dates or guests, so the current ones are kept. */
export function openDealLink(path: string, query: LinkQuery, dispatch: Dispatch) {
  const dealParams = decodeUrlObjectKey(query);
  const occupancy = decodeLinkValue(dealParams['occupancy[]'])?.split(',');
  showStay(readStay(query), occupancy, dispatch);
  const dealName = path.replace('deals/', '');
  // Not `navigate`: the towns that a deal lists can be deals too, and going back from one must
  // return to this deal.
  NavigationService.push(SCREENS.OFFERS_SRP, { dealName, dealParams });
}

export function getDealLink({ dealName, dealParams }: RouteParams[typeof SCREENS.OFFERS_SRP]) {
  // Leave out the link's rooms: they would set the number of guests, which the guest may have
  // changed.
  const { 'occupancy[]': _, ...query } = dealParams;
  return generateURL(`deals/${dealName}`, { ...query, ...getStayQuery() });
}
